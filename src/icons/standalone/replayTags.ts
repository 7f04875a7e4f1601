import { replayAttributes } from './replayAttributes';

/** Icons that recordings know by another component or file than their name. */
const KNOWN_AS: Readonly<Record<string, { component?: string; file?: string } | undefined>> = {
  BluetoothIcon: { component: 'BrandAwarenessIcon' },
  CheckedIcon2: { component: 'AlertIcon' },
  CheckedIconBig: { file: 'CheckIconBig' },
  KitchenIcon: { file: 'Kitchen' },
  NotOkCheckinIcon: { component: 'SvgComponent' },
  RestroomIcon: { file: 'Restroom' },
  RewardsHorizontalBarsBlack: { component: 'RewardsHorizontalBars' },
  RewardsHorizontalBarsWhite: { component: 'RewardsHorizontalBars' },
  SeatReclineIcon: { file: 'SeatReclineIconIcon' },
  TsaPreIcon: { file: 'TSAPreIcon' },
  WaterFullIcon: { file: 'WatherFullIcon' },
};

/** The props by which the session replay tells icons apart, though one renderer draws them all. */
export function replayTags(name: string) {
  const { component = name, file = name } = KNOWN_AS[name] ?? {};
  return replayAttributes(component, file);
}
