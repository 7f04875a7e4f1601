import { useAppSelector } from '@/core/store/hooks';
import { ProfileData } from '@/member/profile/model/ProfileData';

/** Where notifications are written to: what the traveller has typed for them, else what the profile has. */
export function useNotificationAddresses() {
  const typed = useAppSelector((state) => state.notificationChannelsSlice);
  const { contact, member } = new ProfileData(useAppSelector((state) => state.profileSlice.profileData));
  const phone = typed.phone
    ? typed
    : { phone: contact.phoneNumber ?? '', phoneCode: String(contact.countryCode ?? '') };
  return { email: typed.email || member.email, phone: phone.phone, phoneCode: phone.phoneCode };
}
