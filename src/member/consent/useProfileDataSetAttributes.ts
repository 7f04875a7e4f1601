/*
 * Turns a profile into the flat set of strings that the marketing cloud stores, adding points and
 * tier from the tracker and the storefront code. The caller gets a function and decides when the
 * profile is ready to send.
 */
import { useStorefront } from '@/core/cms/storefront/useStorefront';
import { bundleId } from '@/platform/device';
import { ProfileData } from '../profile/model/ProfileData';
import type { ProfileRecord } from '../profile/model/records';
import { useProfileTrackerViewModel } from '../tiers/useProfileTrackerViewModel';
import type { MemberAttribute } from './marketingCloud';
import { setAttributes } from './marketingCloud';

/** Describes the member to the marketing cloud, under that service's own names. */
export function useProfileDataSetAttributes() {
  const { profileTrackerUiModel: tracker } = useProfileTrackerViewModel();
  const storefront = useStorefront().code;
  // A balance of 0 goes out as "0"; only a missing one becomes empty, and an empty value clears
  // what was stored.
  const Puntos = String(tracker?.accountBalance ?? '');
  const tier = tracker?.getTier() ?? '';

  function setAttributesProfile(profile: ProfileRecord): void {
    const { accountNumber, contact, member } = new ProfileData(profile);
    const attributes: Record<MemberAttribute | 'Bundle' | 'storefront' | 'LoginApp' | 'logOut', string> = {
      Bundle: bundleId,
      FirstName: member.name,
      FrequentFlayerNumber: accountNumber,
      LastName: member.lastName,
      Puntos,
      countrymobilephone: contact.countryOfResidence ?? '',
      dateOfBirth: member.birthdate,
      email: member.email,
      gender: member.gender,
      mobilephone: contact.phoneNumber ?? '',
      storefront,
      tier,
      LoginApp: 'True',
      logOut: 'False',
    };
    // Not awaited: the write queues behind earlier ones, never rejects, and is skipped while push
    // is off.
    setAttributes(attributes);
  }

  return { setAttributesProfile };
}
