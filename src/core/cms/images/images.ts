/*
 * Maps the names that screens use to pictures bundled with the app. The table is built once when
 * the module loads, and is then exported under a stricter type that keeps its exact keys, so a
 * misspelt name fails to compile.
 */
import type { ImageRequireSource } from 'react-native';

/**
 * Held in a constant because two keys, CAMERA_INFO and CAMERA_SUCCESS, show the same picture.
 */
const cameraInfo: ImageRequireSource = require('./cameraInfo.png');

/**
 * Each path is written out as a literal because React Native's bundler resolves `require` while it
 * builds; a path put together at run time would not be found. For the same reason a picture must
 * exist before its row is added, and a renamed file needs its row changed too.
 */
const pictures = {
  CAMERA_ALERT: require('./cameraAlert.png'),
  CAMERA_BACK: require('./cameraBack.png'),
  CAMERA_FLASH_OFF: require('./cameraFlashOff.png'),
  CAMERA_FLASH_ON: require('./cameraFlashOn.png'),
  CAMERA_INFO: cameraInfo,
  CAMERA_SUCCESS: cameraInfo,
  DEFAULT_IMAGE: require('./default.jpg'),
  TOURIST_SEAT_HEADER: require('./seatTourist.jpg'),
  ZQ_PLUS_SEAT_HEADER: require('./seatZqPlus.jpg'),
  PREFERRED_SEAT_HEADER: require('./seatPreferred.jpg'),
  SUMMIT_SEAT_HEADER: require('./seatSummit.jpg'),
  EXIT_SEAT_HEADER: require('./seatExit.jpg'),
  SEATMAP_EXIT_LEFT: require('./exitLeft.png'),
  SEATMAP_EXIT_RIGHT: require('./exitRight.png'),
  SCAN_HELP: require('./scanHelp.png'),
  TH_FLIGHSTATUS_7M7_7S8: require('./aircraft737Max7.png'),
  TH_FLIGHSTATUS_7M8: require('./aircraft737Max8.png'),
  TH_FLIGHSTATUS_7M9: require('./aircraft737Max9.png'),
  TH_FLIGHSTATUS_788: require('./aircraft787Dash8.png'),
  TH_FLIGHSTATUS_789: require('./aircraft787Dash9.png'),
  TH_FLIGHSTATUS_E90: require('./aircraftE190.png'),
  STANDBY_UPGRADE_ERROR: require('./error.png'),
  WELCOME_ONBOARDING: require('./onboardingWelcome.jpg'),
  BOARDING_PASSES: require('./onboardingBoardingPass.jpg'),
  FLIGHT_STATUS_CARD: require('./onboardingFlightStatus.jpg'),
  REDEEM_REWARDS: require('./onboardingRewards.jpg'),
  HEADER_LOGIN_HERO: require('./loginHero.jpg'),
  HEADER_ANNIVERSARY: require('./anniversaryHeader.jpg'),
  ANNIVERSARY_CARD_DARK: require('./anniversaryCardDark.jpg'),
  ANNIVERSARY_CARD_LIGHT: require('./anniversaryCardLight.jpg'),
  CONFIRMATION_MEAL_VOUCHER: require('./mealVoucher.png'),
  ZENQWALLET: require('./wallet.jpg'),
  HERTZ: require('./carRental.jpg'),
};

/** The pictures that ship with the app. They are drawn by scripts/pictures. */
export const images: Record<keyof typeof pictures, ImageRequireSource> = pictures;
