/*
 * Shows the fare rules as a scrolling list of titles and texts, with skeletons while they load and
 * a full-screen error with a refresh button once the retries have failed. The controller hook
 * decides which of these states holds, and the screen only draws it. Titles and contents of the
 * rules go through `asIs` because they are finished text from the service, not ids of copy.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { Screen } from '@/design-system/components/containers/Screen';
import { FullScreenError } from '@/design-system/components/errors/FullScreenError';
import { CustomHeader } from '@/design-system/components/header/CustomHeader';
import { HeaderTitle } from '@/design-system/components/header/HeaderTitle';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { Skeleton } from '@/design-system/components/skeletons/Skeleton';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useFareRulesController } from './useFareRulesController';

/** What the traveller may do with the fares chosen in a search; a modal screen of the booking flow. */
export default function FareRules() {
  const { configSkeletons, fareRulesData, hasFailedAfterRetries, isLoading, refetch, showFareRules } =
    useFareRulesController();
  const title = <HeaderTitle title="BKN_GENERAL_CART_FARE_RULES" />;
  // The header stands outside the choice between error and body, so the cross to close is there in
  // both cases.
  return (
    <Screen>
      <CustomHeader isModal showBackButton={false} showCross customHeaderTitle={{ component: title }} />
      {hasFailedAfterRetries ? (
        <FullScreenError customTitle="BKN_FARE_RULES_ERROR" hasRefreshButton onRefresh={refetch} />
      ) : (
        <Body tabIndex={0}>
          {isLoading && <FareRulesLoader heights={configSkeletons} />}
          {showFareRules && (
            <TextBase
              copyID="BKN_FARE_RULES_AUTOPRICING_TITLE"
              textType="title4"
              role="heading"
              testID="bknFareRules_lbl_autopricingTitle"
            />
          )}
          {fareRulesData.map(({ content, title: name }, index) => (
            <Rule key={index}>
              <TextBase copyID={asIs(name)} textType="body2" testID={`bknFareRules_lbl_titleItem${index}`} />
              <TextBase
                copyID={asIs(content)}
                fontColor="TextSeconday"
                testID={`bknFareRules_lbl_contentItem${index}`}
              />
            </Rule>
          ))}
        </Body>
      )}
    </Screen>
  );
}

/**
 * Draws one full-width bar for each height. The index can serve as key because the bars hold no
 * state.
 */
const FareRulesLoader = ({ heights }: { heights: readonly number[] }) =>
  heights.map((height, index) => <Skeleton key={index} width="100%" height={height} />);

/**
 * Gap and padding belong to the content container, so they scroll with the rules, while `flex`
 * sizes the frame around them.
 */
const Body = styled.ScrollView.attrs({
  contentContainerStyle: { gap: 3 * GAP_SIZE, padding: HORIZONTAL_PADDING },
})`
  flex: 1;
`;

/**
 * The small gap ties a title to its text; the wider one of `Body` separates the rules.
 */
const Rule = styled.View`
  gap: 4px;
`;
