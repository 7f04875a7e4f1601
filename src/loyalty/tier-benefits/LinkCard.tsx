/*
 * Draws a line of text with a chevron and handles its press. The work itself belongs to the
 * caller: a press first reports the click if the action leads out of the app, and then calls
 * `cta`. The address and the tier serve that report only.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import { SubFunnels } from '@/telemetry/analytics/vocabulary';
import { leavesTheApp } from '../common/callToAction';
import { useOutboundClick } from '../common/outboundClick';

interface LinkCardProps {
  /**
   * Decides through `leavesTheApp` whether a press is reported; it has no influence on what `cta`
   * does.
   */
  actionType: string;
  /**
   * Finished text, not a copy id, which is why it goes through `asIs`.
   */
  textButton: string;
  /** Space above and below the link, in units of 8. */
  verticalSpacing?: number;
  /** What a press does; this component only reports it. */
  cta?: () => void;
  /**
   * Never opened here; `cta` has to know its own destination.
   */
  url: string;
  /** The tier's English name, for the report. */
  tier: string;
}

/** The link at the foot of a benefit. */
export function LinkCard({ actionType, cta, textButton, tier, url, verticalSpacing = 2 }: LinkCardProps) {
  const { TextLinks } = useTheme().theme.colors.Text;
  const report = useOutboundClick(SubFunnels.BENEFITS_TIERS);
  const handlePress = (): void => {
    // Without a handler the press leads nowhere, so it is not reported either.
    if (!cta) return;
    // Reported before `cta` runs, because that call may put the app in the background.
    if (leavesTheApp(actionType)) report({ tier, url });
    cta();
  };
  return (
    <LayoutRowContainer
      horizontalSpacing={2}
      verticalSpacing={verticalSpacing}
      justifyContent="space-between"
      testID="pro_elm_layoutrowcontainer_linkcardcomponent_testid"
    >
      <Link onPress={handlePress} testID="pro_btn_touchableopacity_linkcardcomponent_handler_testid">
        <TextBase
          copyID={asIs(textButton)}
          textType="footnote"
          fontColor="TextLinks"
          testID="pro_elm_textbase_linkcardcomponent_testid"
        />
        <CustomIcon
          name="SystemControlsChevronright16"
          color={TextLinks}
          testID="pro_elm_customicon_linkcardcomponent_testid"
        />
      </Link>
    </LayoutRowContainer>
  );
}

const Link = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
