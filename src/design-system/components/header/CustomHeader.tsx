/*
 * Lays out the bar as three sections and decides what stands in each. The controller hook fills in
 * the defaults and supplies the ways out; `customGoBack`, where given, goes before both of them.
 * `leftSection` and `rightSection` are plain functions called during the render, not components,
 * so they must not call hooks.
 */
import { useTranslate } from '@/core/copy/translate';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import CustomIcon from '@/icons/CustomIcon';
import { noteBack } from '@/platform/arrival';
import { useOwnClose } from '@/platform/reader';
import {
  HeaderBar,
  LeftSection,
  LeftSectionWithoutFeedback,
  PressedTitle,
  RightSection,
  RightSectionWithoutFeedback,
  TitleSection,
} from './CustomHeader.styles';
import type { CustomHeaderProps } from './CustomHeaderController';
import { CustomHeaderController as useCustomHeaderController } from './CustomHeaderController';

/** The bar at the top of a screen: a way back, a title and a place for one more thing. */
export function CustomHeader(props: CustomHeaderProps) {
  const { customGoBack, isDisabledBackButton = false, isModal = false, testID } = props;
  const translateNow = useTranslate();
  const {
    customHeaderTitle,
    customLeft,
    customRight,
    goBack,
    onPressCross,
    paddingTop,
    setHeaderColorWithTheme,
    showBackButton,
    showBorderBottom,
    showCross,
  } = useCustomHeaderController(props);
  useOwnClose(showCross);

  const wayOut = { 'aria-keyshortcuts': 'Escape' };

  const leftSection = () => {
    // The arrow goes before `customLeft`, so a caller who wants the latter has to pass
    // `showBackButton={false}`.
    if (showBackButton) {
      return (
        <LeftSection
          {...(isModal && wayOut)}
          ref={noteBack}
          testID="bknHome_btn_backArrow"
          accessibilityLabel={translateNow('GLOBAL_HEADER_BACK')}
          disabled={isDisabledBackButton}
          hitSlop={5}
          onPress={customGoBack ?? goBack}
          $isDimmed={isDisabledBackButton}
        >
          <CustomIcon name="SystemControlsBack24" />
        </LeftSection>
      );
    }
    if (customLeft) {
      // What remains after `component`, the handler and the label, goes to the touchable as its
      // props.
      const { component, ...press } = customLeft;
      return <LeftSection {...press}>{component}</LeftSection>;
    }
    // An empty section still takes its share of the width. Sides and title divide the bar 1 : 3.5
    // : 1, and without this view the title would slide to the left.
    return <LeftSectionWithoutFeedback />;
  };

  const rightSection = () => {
    if (showCross) {
      return (
        <RightSection
          {...wayOut}
          accessibilityLabel={translateNow('GENERAL_CLOSE')}
          onPress={customGoBack ?? onPressCross}
        >
          <CustomIcon name="SystemControlsClose32" />
        </RightSection>
      );
    }
    // Unlike the left side, this one asks for a handler first, so content that is only shown
    // doesn't become a button.
    if (customRight?.onPress) {
      const { component, ...press } = customRight;
      return <RightSection {...press}>{component}</RightSection>;
    }
    // Serves both content without a handler and no content at all; in the second case it just
    // holds the width opposite the left section.
    return <RightSectionWithoutFeedback>{customRight?.component}</RightSectionWithoutFeedback>;
  };

  // A title that can be pressed gets its heading role from the section around it. Any other title
  // has to bring the role itself, as `HeaderTitle` does by default.
  return (
    <HeaderBar
      testID={testID}
      accessibilityLabel={getTextLabel(testID)}
      $paddingTop={paddingTop}
      $hasColor={setHeaderColorWithTheme}
      $hasBorder={showBorderBottom}
    >
      {leftSection()}
      {customHeaderTitle?.onPress ? (
        <TitleSection role="heading">
          <PressedTitle onPress={customHeaderTitle.onPress}>{customHeaderTitle.component}</PressedTitle>
        </TitleSection>
      ) : (
        <TitleSection>{customHeaderTitle?.component}</TitleSection>
      )}
      {rightSection()}
    </HeaderBar>
  );
}
