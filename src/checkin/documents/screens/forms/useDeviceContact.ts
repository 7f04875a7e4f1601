import { useState } from 'react';
import { useToastNotification } from '@/design-system/components/toasts/useToastNotification';
import type { DeviceContact } from '@/platform/contacts';
import { pickContact } from '@/platform/contacts';

/** The contact that the traveller picks from the phone's address book; empty until then. */
export function useDeviceContact() {
  const { showToastErrorTry } = useToastNotification();
  const [contactInfo, setContactInfo] = useState<DeviceContact>({ name: '', phone: '' });
  return {
    contactInfo,
    setOpenContactModal: (): void => {
      pickContact?.().then(
        (contact) => contact && setContactInfo(contact),
        () => showToastErrorTry('CKI_EMERGENCY_CONTACT_NO_ACCESS'),
      );
    },
  };
}
