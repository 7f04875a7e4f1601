import { useTheme } from 'styled-components/native';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';

/** A quiet icon beside what a traveller has booked. */
export function CardIcon({ name }: { name: IconName }) {
  return <CustomIcon name={name} color={useTheme().colors.IconsNew.IconSecondary} />;
}
