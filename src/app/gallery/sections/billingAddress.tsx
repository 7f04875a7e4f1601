/*
 * Shows the address search inside a gallery form, which supplies the country that the fields start
 * with.
 */
import { AutocompleteSectionForm } from '@/pickers/address/AutocompleteSectionForm';
import { GalleryForm } from '../GalleryForm';
import { Sample } from '../Sample';

/**
 * The key has to be the field name that the address form uses.
 */
const values = { addressCountry: 'MEX' };

export function BillingAddressSection() {
  return (
    <GalleryForm values={values}>
      <Sample name="Search for “Calle Roble”, or type the postal code 06600">
        <AutocompleteSectionForm />
      </Sample>
    </GalleryForm>
  );
}
