/*
 * Supplies the Spanish wording for a points programme: balances, progress towards a level, the
 * rules of the levels, and ways to earn and redeem. It is plain data with no logic, so whoever
 * looks up a key also has to fill the names in double braces, such as {{nextTier}} or {{goal}}.
 * The English map comes in as a type, which is erased at build time, so nothing is loaded from it
 * at run time. A placeholder name is a contract with the caller: translate the words around it and
 * leave the name as it is.
 */
import type { rewardsEn } from './rewards.en';

/**
 * The Record type turns a key that rewardsEn has and this object lacks into a compile error, but
 * it doesn't compare placeholders. The _plural pairs differ only in vuelo or vuelos, so the number
 * of segments has to choose the form: 1 segment reads 'o 1 vuelo', 3 read 'o 3 vuelos', while
 * puntos stays plural in both. The level-up and keep-level pairs carry the same words, yet are
 * edited separately. One spelling of the last tier needs quotes because of its space; keep its
 * text equal to the underscore spelling, so that a lookup by either reads alike.
 */
export const rewardsEs: Record<keyof typeof rewardsEn, string> = {
  // What each level gives
  ZQR_TIER_BENEFIT_CLASSIC: 'Beneficios del nivel Clásico',
  ZQR_TIER_BENEFIT_SILVER: 'Beneficios del nivel Plata',
  ZQR_TIER_BENEFIT_GOLD: 'Beneficios del nivel Oro',
  ZQR_TIER_BENEFIT_PLATINUM: 'Beneficios del nivel Platino',
  ZQR_TIER_BENEFIT_TITANIUM: 'Beneficios del nivel Titanio',
  ZQR_TIER_BENEFIT_PALADIN_HALCON: 'Beneficios del nivel Paladín Halcón',
  'ZQR_TIER_BENEFIT_PALADIN HALCON': 'Beneficios del nivel Paladín Halcón',

  // The hub
  ZQR_HUB_SECTION_POINTS: 'Puntos',
  ZQR_HUB_USE_POINTS: 'Usa tus puntos',
  ZQR_HUB_USE_POINTS_HINT: 'Vuelos, maletas, asientos y más',
  ZQR_REWARDS_TRACK_ACTIVITY_TITLE: 'Actividad',
  ZQR_REWARDS_TRACK_ACTIVITY_SUBTITLE: 'Puntos acumulados y canjeados',
  ZQR_ACCOUNT_REV_REWARDS_PROGRAM: 'Zenqora Rewards',
  ZQR_HUB_PROGRAM_HINT: 'Tu tarjeta, tu nivel y tus recompensas',
  ZQR_HUB_YOUR_POINTS: 'Revisa tus puntos',
  ZQR_HUB_WAYS_TO_EARN: 'Más formas de acumular',
  ZQR_HUB_WAYS_NOT_LOADED: 'No pudimos cargar más formas de acumular',
  ZQR_REVAMP_TITLE_RETROACTIVE: '¿Te faltan puntos?',
  ZQR_REVAMP_SUBTITLED_RETROACTIVE: 'Pídelos por un vuelo que tomaste',

  // The kinds of points
  ZQR_REWARDS_POINTS_BALANCE: 'Tus puntos',
  ZQR_REVAMP_CHOSE_TO_REVIEW: 'Elige cuáles quieres ver',
  ZQR_REVAMP_REDEEMABLE: 'Puntos para canjear',
  ZQR_REVAMP_QUALIFYING: 'Puntos calificables',
  ZQR_REVAMP_INFO_POINTS: 'Cómo funcionan',
  ZQR_MY_ACTIVITY_REDEEMABLE_INFO: 'Puntos para canjear',
  ZQR_MY_ACTIVITY_DESCRIP_REDEEM: 'Úsalos en vuelos, maletas, asientos y más.',
  ZQR_MY_ACTIVITY_QUALIFYING_INFO: 'Puntos calificables',
  ZQR_MY_ACTIVITY_DESCRIP_QUALIF: 'Los acumulas al volar y definen tu nivel.',
  ZQR_MY_ACTIVITY_QUALIFYING_FLIGHT: 'Vuelos calificables',
  ZQR_MY_ACTIVITY_DESC_QUA_FLIGH: 'Con los suficientes también subes de nivel.',

  // The way to the next level
  ZQR_REWARDS_QUALIFYING_LEVEL_UP: 'En camino a {{nextTier}}',
  ZQR_REWARDS_QUALIFYING_KEEP_LEVEL: 'Conserva tu nivel {{nextTier}}',
  ZQR_TRACKERS_LEVEL_UP: 'Te faltan {{points}} puntos o {{segments}} vuelo',
  ZQR_TRACKERS_LEVEL_UP_plural: 'Te faltan {{points}} puntos o {{segments}} vuelos',
  ZQR_TRACKERS_KEEP_LEVEL: 'Te faltan {{points}} puntos o {{segments}} vuelo',
  ZQR_TRACKERS_KEEP_LEVEL_plural: 'Te faltan {{points}} puntos o {{segments}} vuelos',
  ZQR_TRACKER_TITANIO_MAINTAIN: 'Ya eres Titanio',
  ZQR_TRACKER_PAL_MAINTAIN: 'Estás en nuestro nivel más alto',
  ZQR_REWARDS_LEVEL_REACHED: 'Ya llegaste a la meta.',
  ZQR_REWARDS_FLIGHTS: 'Vuelos',
  ZQR_REWARDS_FLIGHTS_TO_NEXT: 'Vuelos para el siguiente nivel',
  ZQR_REWARDS_PROGRESS_NOT_LOADED: 'No pudimos cargar tu avance',
  ZQR_REWARDS_NO_LEVEL: 'Aún no tienes un nivel',

  // The status
  ZQR_STATUS_TITLE: 'Tu nivel',
  ZQR_REWARDS_STATUS: 'Todos los niveles',
  ZQR_STATUS_LEVELS_HINT: 'Qué pide cada uno',
  ZQR_STATUS_LEVELS_HEADING: 'Qué pide cada nivel',
  ZQR_STATUS_LEVELS_DETAIL: 'Reúne los puntos o los vuelos en un año.',
  ZQR_STATUS_LEVELS_NOT_LOADED: 'No pudimos cargar los niveles',
  ZQR_REWARDS_POINTS_SEGMENTS: '{{formatTierPoints}} puntos o {{formatTierSegments}} vuelos',
  ZQR_STATUS_FROM_THE_START: 'Desde el día en que te registras',
  ZQR_STATUS_OF: 'de {{goal}}',
  ZQR_STATUS_NEXT_LEVEL_GIVES: 'Lo que sigue',
  ZQR_REWARDS_ALMOST: 'Ya casi',
  ZQR_STATUS_HOW: 'Cómo funcionan los niveles',
  ZQR_STATUS_HOW_EITHER: 'Puntos o vuelos',
  ZQR_STATUS_HOW_EITHER_DESC: 'Con cualquiera de los dos subes de nivel.',
  ZQR_STATUS_HOW_YEAR: 'Año con año',
  ZQR_STATUS_HOW_YEAR_DESC: 'Este año cuenta hasta el {{date}}.',

  // The programme
  ZQR_REWARDS_EARN_STATUS: 'Tu nivel',
  ZQR_REWARDS_USE_REWARDS: 'Tus recompensas',
  ZQR_PROGRAM_REWARDS: 'Qué puedes canjear',
  ZQR_PROGRAM_REWARDS_NOT_LOADED: 'No pudimos cargar tus recompensas',
  ZQR_PROGRAM_WAYS_HINT: 'Con nosotros, nuestros aliados y la tienda',

  // Ways to redeem
  ZQR_REDEMPTION_TITLE: 'Formas de canjear',
  ZQR_REDEMPTION_HEADING: 'Dónde puedes usar tus puntos',
  ZQR_REDEMPTION_WITH_ZENQORA: 'Con Zenqora',
  ZQR_REDEMPTION_WITH_PARTNERS: 'Con nuestros aliados',
  ZQR_REDEMPTION_IN_SHOP: 'En nuestra tienda',
  ZQR_REDEMPTION_NOT_LOADED: 'No pudimos cargar las formas de canjear',
  ZQR_REDEMPTION_EMPTY: 'Por ahora no hay nada para canjear',
  ZQR_REDEMPTION_REWARDS_HINT: 'Elige una recompensa',

  // Ways to earn
  ZQR_EARN_TITLE: 'Acumula más puntos',
  ZQR_EARN_COMPLETE_PROFILE: 'Completar perfil',
  ZQR_EARN_BUY_FLIGHT: 'Comprar vuelo',
  ZQR_EARN_ADD_CARD: 'Agregar tarjeta',
  ZQR_EARN_MEET_PARTNER: 'Conocer asociado',
  ZQR_EARN_BUY_POINTS: 'Comprar puntos',
  ZQR_EARN_SEE_MORE: 'Ver más',
};
