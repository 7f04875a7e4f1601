/*
 * Turns the amenity codes of the service into a dictionary text and an icon. The lookup is by
 * exact code, and one without an entry gives undefined, so whoever reads the table must be ready
 * to pass over codes it does not hold. Several codes may share an icon, as AC and BC do, but each
 * has a text of its own.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { IconName } from '@/icons/iconNames';

interface Amenity {
  /**
   * A key into the dictionary, to be translated where the amenity is drawn, and not words to show
   * as they are.
   */
  copyID: CopyId;
  icon: IconName;
}

/**
 * Makes the entries that share the screen icon and differ only in their text:
 * screen('TH_AMENITIES_PS9') gives that copyID with 'SystemAmenitiesScreen16'.
 */
const screen = (copyID: CopyId): Amenity => ({ copyID, icon: 'SystemAmenitiesScreen16' });

/** What a cabin may offer, by the code of the service. */
export const amenitiesKeyValues: ReadonlyMap<string, Amenity> = new Map<string, Amenity>([
  ['AC', { copyID: 'TH_AMENITIES_AC', icon: 'SystemAmenitiesPlugconnection16' }],
  // Its text is filed under another code.
  ['AD', { copyID: 'TH_AMENITIES_BD', icon: 'SystemAmenitiesDrinks16' }],
  ['ADP', { copyID: 'TH_AMENITIES_ADP', icon: 'SystemAmenitiesSummitdrinks16' }],
  ['ZQS', { copyID: 'TH_AMENITIES_ZQS', icon: 'SystemAmenitiesMovies16' }],
  ['AU', { copyID: 'TH_AMENITIES_AU', icon: 'SystemAmenitiesMusic16' }],
  ['BC', { copyID: 'TH_AMENITIES_BC', icon: 'SystemAmenitiesPlugconnection16' }],
  ['BTL', { copyID: 'TH_AMENITIES_BTL', icon: 'SystemAmenitiesBluetooth16' }],
  ['FB', { copyID: 'TH_AMENITIES_FB', icon: 'SystemAmenitiesFlatbed16' }],
  ['FM', { copyID: 'TH_AMENITIES_FM', icon: 'SystemAmenitiesChat16' }],
  ['HC', { copyID: 'TH_AMENITIES_HC', icon: 'SystemAmenitiesFood16' }],
  ['OHV', screen('TH_AMENITIES_OHV')],
  ['PL', { copyID: 'TH_AMENITIES_PL', icon: 'SystemAmenitiesSeatrecline16' }],
  ['PS9', screen('TH_AMENITIES_PS9')],
  ['PS10', screen('TH_AMENITIES_PS10')],
  ['PS11', screen('TH_AMENITIES_PS11')],
  ['PS13', screen('TH_AMENITIES_PS13')],
  ['PS15', screen('TH_AMENITIES_PS15')],
  ['PS16', screen('TH_AMENITIES_PS16')],
  ['PS18', screen('TH_AMENITIES_PS18')],
  ['SD', { copyID: 'TH_AMENITIES_SD', icon: 'SystemAmenitiesBeverages16' }],
  ['SDP', { copyID: 'TH_AMENITIES_SDP', icon: 'SystemAmenitiesBeverages16' }],
  ['SKP', { copyID: 'TH_AMENITIES_SKP', icon: 'SystemAmenitiesStar16' }],
  ['SN', { copyID: 'TH_AMENITIES_SN', icon: 'SystemAmenitiesSnacks16' }],
  ['SNP', { copyID: 'TH_AMENITIES_SNP', icon: 'SystemAmenitiesSummitsnacks16' }],
  ['USB', { copyID: 'TH_AMENITIES_USB', icon: 'SystemAmenitiesUsb16' }],
  ['WF', { copyID: 'TH_AMENITIES_WF', icon: 'SystemAmenitiesWifi16' }],
  ['WS', { copyID: 'TH_AMENITIES_WS', icon: 'SystemAmenitiesSeats16' }],
  ['XB', { copyID: 'TH_AMENITIES_XB', icon: 'SystemAmenitiesBaggage16' }],
]);
