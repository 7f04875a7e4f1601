/**
 * Supplies the Spanish wording for choosing a fare, under the same keys as the English table. Fare
 * names stay as they are in English, also inside the buttons ('Elegir Summit Flex'), so that a
 * traveller sees one name for a fare in either language. The type is inferred from the literal
 * itself, so a key added or renamed in one language has to be carried over to the other by hand.
 * Gaps such as {{weightKg}}, {{count}} and {{flights}} keep their English names, because the
 * caller fills them by name. With count 2 and weightKg 23 the plural bag text reads '2 maletas
 * documentadas, hasta 23 kg cada una'.
 */
export const fareOptionsEs = {
  // The fares of a flight that a traveller changes to
  IROPS_FARE_OPTIONS_TITLE: 'Elige tu tarifa',
  IROPS_FARE_OPTIONS_HEADER: 'Tarifas para tu nuevo vuelo',
  IROPS_FLIGHT_OPTIONS_REQUEST_CONTENT: 'Abre una tarifa para ver qué incluye y cuánto cuesta el cambio.',
  IROPS_FARE_OPTIONS_TRIP: 'Tu tarifa actual',
  IROPS_FARE_OPTIONS_UPGRADE_KEPT: 'Conservas tu ascenso: sigues en Summit en {{flights}}',
  IROPS_FARE_OPTIONS_CHANGE: 'Cargo por cambio',
  IROPS_CONFIRMATION_NEW_FLIGHT: 'Nuevo vuelo',

  // Names
  GENERAL_BRANDED_FARES_MAIN_CLASSIC: 'Classic',
  GENERAL_BRANDED_FARES_MAIN_FLEX: 'Flex',
  GENERAL_BRANDED_FARES_ZQPLUS_CLASSIC: 'ZQ Plus Classic',
  GENERAL_BRANDED_FARES_ZQPLUS_FLEX: 'ZQ Plus Flex',
  GENERAL_BRANDED_FARES_SUMMIT_CLASSIC: 'Summit Classic',
  GENERAL_BRANDED_FARES_SUMMIT_FLEX: 'Summit Flex',
  GENERAL_BRANDED_FARES_DEVUZUDOZ_CLASSIC: 'Summit One Classic',
  GENERAL_BRANDED_FARES_VOVEVEDEZ_UZOZ: 'Summit One Flex',
  IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC: 'Classic',
  IROPS_FARE_OPTIONS_FEE_HEADER_CLASSIC_FLEX: 'Flex',
  IROPS_FARE_OPTIONS_FEE_HEADER_ZQ_PLUS: 'ZQ Plus',
  IROPS_FARE_OPTIONS_FEE_HEADER_ZQ_PLUS_FLEX: 'ZQ Plus Flex',
  IROPS_FARE_OPTIONS_FEE_HEADER_SUMMIT: 'Summit',
  IROPS_FARE_OPTIONS_FEE_HEASER_SUMMIT_FLEX: 'Summit Flex',
  CKI_FARE_FAMILY_DEVUZUDOZ_FARE: 'Summit One',
  CKI_FARE_FAMILY_VOVEVEDEZ_UZOZ_FARE: 'Summit One Flex',

  // Descriptions
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_CLASSIC: 'Tu asiento en la cabina principal',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_MAIN_FLEX:
    'La cabina principal, con libertad para cambiar tus planes',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_ZQPLUS_CLASSIC:
    'Más espacio para tus piernas, al frente de la cabina',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_ZQPLUS_FLEX:
    'Más espacio para tus piernas, con libertad para cambiar tus planes',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_CLASSIC: 'Nuestra cabina ejecutiva',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_FLEX:
    'Nuestra cabina ejecutiva, con libertad para cambiar tus planes',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_CLASSIC: 'Un asiento que se convierte en cama',
  GENERAL_MODAL_BRANDED_FARE_SHORT_DESCRIPTION_SUMMIT_ONE_FLEX:
    'Un asiento que se convierte en cama, con libertad para cambiar tus planes',
  IROPS_FARE_OPTIONS_DESCRIPTION_CLASSIC: 'Tu asiento en la cabina principal',
  IROPS_FARE_OPTIONS_DESCRIPTION_SUMMIT: 'Nuestra cabina ejecutiva',
  IROPS_FARE_OPTIONS_DESCRIPTION_ZQPLUS: 'Más espacio para tus piernas, al frente de la cabina',

  // Buttons
  IROPS_FARE_OPTIONS_FEE_SELECT_CLASSIC: 'Elegir Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_MAIN_CLASSIC: 'Elegir Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_MAIN_FLEX: 'Elegir Flex',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT: 'Elegir Summit',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_CLASSIC: 'Elegir Summit Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE: 'Elegir Summit One',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_CLASSIC: 'Elegir Summit One Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_SUMMIT_ONE_FLEX: 'Elegir Summit One Flex',
  IROPS_FARE_OPTIONS_FEE_SELECT_ZQPLUS_CLASSIC: 'Elegir ZQ Plus Classic',
  IROPS_FARE_OPTIONS_FEE_SELECT_ZQ_PLUS: 'Elegir ZQ Plus',
  IROPS_FARE_OPTIONS_SELECT_CLASSIC_FLEX: 'Elegir Flex',
  IROPS_FARE_OPTIONS_SELECT_SUMMIT_FLEX: 'Elegir Summit Flex',
  IROPS_FARE_OPTIONS_SELECT_ZQPLUS_FLEX: 'Elegir ZQ Plus Flex',

  // What a fare includes, and what it does not
  IROPS_FARE_BENEFIT_CARRY_ON: 'Equipaje de mano, hasta {{weightKg}} kg',
  IROPS_FARE_BENEFIT_CARRY_ON_NOT: 'Sin equipaje de mano',
  IROPS_FARE_BENEFIT_CHECKED_BAG: '1 maleta documentada, hasta {{weightKg}} kg',
  IROPS_FARE_BENEFIT_CHECKED_BAG_plural: '{{count}} maletas documentadas, hasta {{weightKg}} kg cada una',
  IROPS_FARE_BENEFIT_CHECKED_BAG_NOT: 'Sin maleta documentada',
  IROPS_FARE_BENEFIT_SEAT: 'Elige tu asiento',
  IROPS_FARE_BENEFIT_SEAT_NOT: 'Asiento asignado en el check-in',
  IROPS_FARE_BENEFIT_CHANGES: 'Permite cambios',
  IROPS_FARE_BENEFIT_CHANGES_NOT: 'No permite cambios',
  IROPS_FARE_BENEFIT_REFUNDS: 'Permite reembolsos',
  IROPS_FARE_BENEFIT_REFUNDS_NOT: 'No permite reembolsos',
  IROPS_FARE_BENEFIT_PRIORITY: 'Check-in y abordaje prioritarios',
  IROPS_FARE_BENEFIT_PRIORITY_NOT: 'Sin check-in ni abordaje prioritarios',
};
