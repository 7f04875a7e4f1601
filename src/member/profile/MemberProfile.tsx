/*
 * Reads the profile through the shared query, then passes it on from two effects: names and
 * travellers into the member session, attributes to the marketing cloud. Both wait for the
 * profile, and the second for the tracker too.
 */
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { useQualtricsDataTravelersParams } from '@/telemetry/surveys/useQualtricsDataTravelersParams';
import { useProfileDataSetAttributes } from '../consent/useProfileDataSetAttributes';
import { provideMemberSession, readMemberSession } from '../session/memberSession';
import { useProfileTrackerViewModel } from '../tiers/useProfileTrackerViewModel';
import { isLoggedInAs, useAccountNumber } from './asMember';
import { profileQuery } from './heldProfile';
import { ProfileData } from './model/ProfileData';

/** Holds the profile for as long as somebody is logged in, and hands on what others need of it. Draws nothing. */
export default function MemberProfile() {
  const accountNumber = useAccountNumber();
  const profile = useQuery(profileQuery(accountNumber)).data?.data;
  const hasTracker = useProfileTrackerViewModel().isCacheData;
  const { setAttributesProfile } = useProfileDataSetAttributes();
  useQualtricsDataTravelersParams(accountNumber !== '', profile);

  useEffect(() => {
    // Read here, not subscribed to, as this effect writes the session itself. The login is checked
    // again so that a late profile cannot refill a session that has ended or changed hands.
    const session = readMemberSession();
    if (!profile || !session || !isLoggedInAs(accountNumber)) return;
    const { member, travelers } = new ProfileData(profile);
    provideMemberSession({
      ...session,
      lastName: member.lastName,
      travelers: travelers.map(({ name, lastName, birthdate, wheelchair }) => ({
        firstName: name,
        lastName,
        dateOfBirth: birthdate,
        wheelchair,
      })),
    });
  }, [accountNumber, profile]);

  useEffect(() => {
    // Sent before the tracker is there, points and tier would be empty and wipe the stored ones.
    if (profile && hasTracker) setAttributesProfile(profile);
  }, [hasTracker, profile, setAttributesProfile]);

  return null;
}
