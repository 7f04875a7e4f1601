/*
 * Shows the two button components in their states: the current one in every listed appearance and
 * with icons, then the plain one. No button gets a press handler, so pressing one changes nothing
 * on the page.
 */
import { AppButton } from '@/design-system/components/buttons/AppButton';
import ButtonInitial from '@/design-system/components/buttons/ButtonInitial';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import CustomIcon from '@/icons/CustomIcon';
import { Sample } from '../Sample';

/**
 * The const assertion keeps the literal words as types; without it they would widen to string and
 * no longer name particular appearances.
 */
const appearances = ['filled', 'outline', 'text'] as const;

export function ButtonsSection() {
  // The loop gives three samples of four buttons, and the appearance is both key and start of the
  // label, as in "filled: at rest, disabled, loading, small". In the icon sample the two widths of
  // 6 fill one row of twelve columns, while the button with only an icon stands below that row.
  return (
    <GapView verticalSpacing={3}>
      {appearances.map((appearance) => (
        <Sample key={appearance} name={`${appearance}: at rest, disabled, loading, small`}>
          <AppButton copyID="TH_ERROR_REFRESH" appearance={appearance} />
          <AppButton copyID="TH_ERROR_REFRESH" appearance={appearance} isDisabled />
          <AppButton copyID="TH_ERROR_REFRESH" appearance={appearance} isLoading />
          <AppButton copyID="TH_ERROR_REFRESH" appearance={appearance} isSmall autoWidth />
        </Sample>
      ))}
      <Sample name="With icons, side by side, icon only">
        <LayoutRow>
          <AppButton
            colWidth={6}
            copyID="GENERAL_CRASH_NO_THANK_YOU"
            appearance="outline"
            iconLeft={<CustomIcon name="SystemControlsAlert24" />}
          />
          <AppButton colWidth={6} copyID="GENERAL_UPDATE_APP_UPDATE" />
        </LayoutRow>
        <AppButton copyID="TH_ERROR_REFRESH" onlyIcon={<CustomIcon name="SystemControlsAlert24" />} />
      </Sample>
      <Sample name="Plain: at rest, transparent, disabled, with its loader">
        <ButtonInitial copyID="TH_ERROR_REFRESH" />
        <ButtonInitial copyID="TH_ERROR_REFRESH" transparentBackground />
        <ButtonInitial copyID="TH_ERROR_REFRESH" disabled />
        <ButtonInitial copyID="TH_ERROR_REFRESH" loader />
      </Sample>
    </GapView>
  );
}
