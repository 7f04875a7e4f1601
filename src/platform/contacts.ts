export interface DeviceContact {
  name: string;
  phone: string;
}

async function pick(): Promise<DeviceContact | undefined> {
  const { Contact, requestPermissionsAsync } = await import('expo-contacts');
  const { granted } = await requestPermissionsAsync();
  if (!granted) throw new Error('The address book is closed to the app');
  const contact = await Contact.presentPicker();
  if (!contact) return undefined;
  const [name, [phone]] = await Promise.all([contact.getFullName(), contact.getPhones()]);
  return { name, phone: phone?.number ?? '' };
}

/** Lets the traveller choose a contact, or none; rejects without the permission. Null where there is no address book. */
export const pickContact: (() => Promise<DeviceContact | undefined>) | null = pick;
