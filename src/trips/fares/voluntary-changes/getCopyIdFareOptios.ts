/*
 * Finds the copy ids for a fare's title, description and button by its brand id. Two maps cover
 * the same eight brands, and isNewBF picks which of them is read: SL gives
 * GENERAL_BRANDED_FARES_MAIN_CLASSIC as its title under the newer names and
 * IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC under the older ones. A brand in neither map gets blank
 * ids instead of undefined, so callers can read the fields without a null check. The match is
 * exact, so a lower-case id finds nothing.
 */
import type { CopyId } from '@/core/copy/dictionary';

/**
 * The blank string is part of each type, so a caller has to rule it out before using a field as a
 * CopyId.
 */
interface FareCopies {
  title: CopyId | '';
  subtitle: CopyId | '';
  /**
   * Some ids stand in both maps, such as the button of AF, so a change to that text shows under
   * either naming.
   */
  buttonTitle: CopyId | '';
}

/**
 * The same object is returned for each unknown brand, so a caller that changed it would change the
 * answer for the others too.
 */
const NO_COPIES: FareCopies = { title: '', subtitle: '', buttonTitle: '' };

/**
 * The arguments go by position and share one type, so swapping two of them still compiles. Blanks
 * are not accepted, which means that a listed brand has all three texts. It has to stand above the
 * maps, which call it while the module loads.
 */
const row = (title: CopyId, subtitle: CopyId, buttonTitle: CopyId): FareCopies => ({
  title,
  subtitle,
  buttonTitle,
});

/** Texts of a fare by its brand id, under the newer names of the fares. */
const NEW_NAMES = new Map<string, FareCopies>([
  [
    'AF',
    row(
      'GENERAL_BRANDED_FARES_ZQPLUS_FLEX',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_ZQPLUS_FLEX',
      'IROPS_FARE_OPTIONS_SELECT_ZQPLUS_FLEX',
    ),
  ],
  [
    'AP',
    row(
      'GENERAL_BRANDED_FARES_ZQPLUS_CLASSIC',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_ZQPLUS_CLASSIC',
      'IROPS_FARE_OPTIONS_FEE_SELECT_ZQPLUS_CLASSIC',
    ),
  ],
  [
    'CF',
    row(
      'GENERAL_BRANDED_FARES_MAIN_FLEX',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_FLEX',
      'IROPS_FARE_OPTIONS_FEE_SELECT_MAIN_FLEX',
    ),
  ],
  [
    'PF',
    row(
      'GENERAL_BRANDED_FARES_VOVEVEDEZ_UZOZ',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_FLEX',
      'IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_FLEX',
    ),
  ],
  [
    'PN',
    row(
      'GENERAL_BRANDED_FARES_SUMMIT_CLASSIC',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_CLASSIC',
      'IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_CLASSIC',
    ),
  ],
  [
    'PO',
    row(
      'GENERAL_BRANDED_FARES_DEVUZUDOZ_CLASSIC',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_CLASSIC',
      'IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_CLASSIC',
    ),
  ],
  [
    'PP',
    row(
      'GENERAL_BRANDED_FARES_SUMMIT_FLEX',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_FLEX',
      'IROPS_FARE_OPTIONS_SELECT_SUMMIT_FLEX',
    ),
  ],
  [
    'SL',
    row(
      'GENERAL_BRANDED_FARES_MAIN_CLASSIC',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_CLASSIC',
      'IROPS_FARE_OPTIONS_FEE_SELECT_MAIN_CLASSIC',
    ),
  ],
]);

/** The same under the older names. */
const OLD_NAMES = new Map<string, FareCopies>([
  [
    'AF',
    row(
      'IROPS_FARE_OPTIONS_FEE_HEADER_ZQ_PLUS_FLEX',
      'IROPS_FARE_OPTIONS_DESCRIPTION_ZQPLUS',
      'IROPS_FARE_OPTIONS_SELECT_ZQPLUS_FLEX',
    ),
  ],
  [
    'AP',
    row(
      'IROPS_FARE_OPTIONS_FEE_HEADER_ZQ_PLUS',
      'IROPS_FARE_OPTIONS_DESCRIPTION_ZQPLUS',
      'IROPS_FARE_OPTIONS_FEE_SELECT_ZQ_PLUS',
    ),
  ],
  [
    'CF',
    row(
      'IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC_FLEX',
      'IROPS_FARE_OPTIONS_DESCRIPTION_CLASSIC',
      'IROPS_FARE_OPTIONS_SELECT_CLASSIC_FLEX',
    ),
  ],
  [
    'PF',
    row(
      'CKI_FARE_FAMILY_VOVEVEDEZ_UZOZ_FARE',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_FLEX',
      'IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_FLEX',
    ),
  ],
  [
    'PN',
    row(
      'IROPS_FARE_OPTIONS_FEE_HEADER_SUMMIT',
      'IROPS_FARE_OPTIONS_DESCRIPTION_SUMMIT',
      'IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT',
    ),
  ],
  [
    'PO',
    row(
      'CKI_FARE_FAMILY_DEVUZUDOZ_FARE',
      'GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_CLASSIC',
      'IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE',
    ),
  ],
  [
    'PP',
    row(
      'IROPS_FARE_OPTIONS_FEE_HEASER_SUMMIT_FLEX',
      'IROPS_FARE_OPTIONS_DESCRIPTION_SUMMIT',
      'IROPS_FARE_OPTIONS_SELECT_SUMMIT_FLEX',
    ),
  ],
  [
    'SL',
    row(
      'IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC',
      'IROPS_FARE_OPTIONS_DESCRIPTION_CLASSIC',
      'IROPS_FARE_OPTIONS_FEE_SELECT_CLASSIC',
    ),
  ],
]);

/** What a fare is called, what it is and how it is chosen; empty for a brand without texts. */
export const getCopyIdFareOptios = (brandId: string, isNewBF: boolean): FareCopies =>
  (isNewBF ? NEW_NAMES : OLD_NAMES).get(brandId) ?? NO_COPIES;
