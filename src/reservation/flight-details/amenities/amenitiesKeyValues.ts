/*
 * Takes a service code to the text and icon that the amenities list shows for it. The lookup has
 * two steps: the map gives a copyID and an icon key, and AmenitiesIcons turns that key into the
 * name of a drawn icon. For example, 'WF' leads to 'AmenityWF' and then to
 * 'SystemAmenitiesWifi16'. A code absent from the map is skipped by the list, so a new service
 * stays invisible until it has an entry here.
 */
import type { CopyId } from '@/core/copy/dictionary';
import type { IconName } from '@/icons/iconNames';

/**
 * Using satisfies checks the values against IconName yet keeps the literal keys, which
 * Amenity.icon relies on. Annotated as a plain Record<string, IconName>, the keys would widen to
 * string and a misspelt icon key in the map would compile. Several keys may share a drawing, as
 * AmenityAC and AmenityBC do.
 */
export const AmenitiesIcons = {
  AmenityAC: 'SystemAmenitiesPlugconnection16',
  AmenityAD: 'SystemAmenitiesDrinks16',
  AmenityADP: 'SystemAmenitiesSummitdrinks16',
  AmenityZQS: 'SystemAmenitiesMovies16',
  AmenityAU: 'SystemAmenitiesMusic16',
  AmenityBC: 'SystemAmenitiesPlugconnection16',
  AmenityBTL: 'SystemAmenitiesBluetooth16',
  AmenityFB: 'SystemAmenitiesFlatbed16',
  AmenityFM: 'SystemAmenitiesChat16',
  AmenityHC: 'SystemAmenitiesFood16',
  AmenityOHV: 'SystemAmenitiesScreen16',
  AmenityPL: 'SystemAmenitiesSeatrecline16',
  AmenityPS9: 'SystemAmenitiesScreen16',
  AmenityPS10: 'SystemAmenitiesScreen16',
  AmenityPS11: 'SystemAmenitiesScreen16',
  AmenityPS13: 'SystemAmenitiesScreen16',
  AmenityPS15: 'SystemAmenitiesScreen16',
  AmenityPS16: 'SystemAmenitiesScreen16',
  AmenityPS18: 'SystemAmenitiesScreen16',
  AmenitySD: 'SystemAmenitiesBeverages16',
  AmenitySDP: 'SystemAmenitiesBeverages16',
  AmenitySKP: 'SystemAmenitiesStar16',
  AmenitySN: 'SystemAmenitiesSnacks16',
  AmenitySNP: 'SystemAmenitiesSummitsnacks16',
  AmenityUSB: 'SystemAmenitiesUsb16',
  AmenityWF: 'SystemAmenitiesWifi16',
  AmenityWS: 'SystemAmenitiesSeats16',
  AmenityXB: 'SystemAmenitiesBaggage16',
} satisfies Record<string, IconName>;

interface Amenity {
  /**
   * Doubles as the React key in the list, so two codes that can appear in the same cabin need
   * different copyIDs.
   */
  copyID: CopyId;
  /**
   * A key of the table above, not an icon name; CustomIcon must be given the value found under it.
   */
  icon: keyof typeof AmenitiesIcons;
}

/** What a cabin may offer, by the code of the service. */
export const amenitiesKeyValues: ReadonlyMap<string, Amenity> = new Map<string, Amenity>([
  ['AC', { copyID: 'TH_AMENITIES_AC', icon: 'AmenityAC' }],
  // Its text is filed under another code.
  ['AD', { copyID: 'TH_AMENITIES_BD', icon: 'AmenityAD' }],
  ['ADP', { copyID: 'TH_AMENITIES_ADP', icon: 'AmenityADP' }],
  ['ZQS', { copyID: 'TH_AMENITIES_ZQS', icon: 'AmenityZQS' }],
  ['AU', { copyID: 'TH_AMENITIES_AU', icon: 'AmenityAU' }],
  ['BC', { copyID: 'TH_AMENITIES_BC', icon: 'AmenityBC' }],
  ['BTL', { copyID: 'TH_AMENITIES_BTL', icon: 'AmenityBTL' }],
  ['FB', { copyID: 'TH_AMENITIES_FB', icon: 'AmenityFB' }],
  ['FM', { copyID: 'TH_AMENITIES_FM', icon: 'AmenityFM' }],
  ['HC', { copyID: 'TH_AMENITIES_HC', icon: 'AmenityHC' }],
  ['OHV', { copyID: 'TH_AMENITIES_OHV', icon: 'AmenityOHV' }],
  ['PL', { copyID: 'TH_AMENITIES_PL', icon: 'AmenityPL' }],
  ['PS9', { copyID: 'TH_AMENITIES_PS9', icon: 'AmenityPS9' }],
  ['PS10', { copyID: 'TH_AMENITIES_PS10', icon: 'AmenityPS10' }],
  ['PS11', { copyID: 'TH_AMENITIES_PS11', icon: 'AmenityPS11' }],
  ['PS13', { copyID: 'TH_AMENITIES_PS13', icon: 'AmenityPS13' }],
  ['PS15', { copyID: 'TH_AMENITIES_PS15', icon: 'AmenityPS15' }],
  ['PS16', { copyID: 'TH_AMENITIES_PS16', icon: 'AmenityPS16' }],
  ['PS18', { copyID: 'TH_AMENITIES_PS18', icon: 'AmenityPS18' }],
  ['SD', { copyID: 'TH_AMENITIES_SD', icon: 'AmenitySD' }],
  ['SDP', { copyID: 'TH_AMENITIES_SDP', icon: 'AmenitySDP' }],
  ['SKP', { copyID: 'TH_AMENITIES_SKP', icon: 'AmenitySKP' }],
  ['SN', { copyID: 'TH_AMENITIES_SN', icon: 'AmenitySN' }],
  ['SNP', { copyID: 'TH_AMENITIES_SNP', icon: 'AmenitySNP' }],
  ['USB', { copyID: 'TH_AMENITIES_USB', icon: 'AmenityUSB' }],
  ['WF', { copyID: 'TH_AMENITIES_WF', icon: 'AmenityWF' }],
  ['WS', { copyID: 'TH_AMENITIES_WS', icon: 'AmenityWS' }],
  ['XB', { copyID: 'TH_AMENITIES_XB', icon: 'AmenityXB' }],
]);
