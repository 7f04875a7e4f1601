import { DestinationAddressNew } from './addresses/DestinationAddressNew';
import { ManageDestinationAddress } from './addresses/ManageDestinationAddress';
import { ManageTravelCompanions } from './companions/ManageTravelCompanions';
import { TravelCompanions } from './companions/TravelCompanions';
import { AddDocument } from './documents/AddDocument';
import { Passport, Residence, Visa } from './documents/DocumentForm';
import { ManagePassports, ManageResidences, ManageVisas } from './documents/ManageDocuments';
import { AboutMe } from './information/AboutMe';
import { Contact } from './information/Contact';
import { EmergencyContact } from './information/EmergencyContact';
import { MyInformation } from './information/MyInformation';
import { PassengerInformation } from './information/PassengerInformation';
import { PersonalPreferences } from './information/PersonalPreferences';
import { SecureFlightInformation } from './information/SecureFlightInformation';
import { DigitalCard } from './wallet/DigitalCard';
import { ManagePaymentMethods } from './wallet/ManagePaymentMethods';
import { PaymentMethodsList } from './wallet/PaymentMethodsList';

/** The screens of the profile by their routes, but for the card form, which is a download of its own. */
export const profileFlow = {
  AboutMe,
  AddDocument,
  Contact,
  DestinationAddressNew,
  DigitalCard,
  EmergencyContact,
  ManageDestinationAddress,
  ManagePassports,
  ManagePaymentMethods,
  ManageResidences,
  ManageTravelCompanions,
  ManageVisas,
  MyInformation,
  Passport,
  PassengerInformation,
  PaymentMethodsList,
  PersonalPreferences,
  Residence,
  SecureFlightInformation,
  TravelCompanions,
  Visa,
};
