/*
 * Shows a legal text with one button for agreeing to it. The three exported components differ only
 * in their text, their name and their callback prop; `ConsentText` logs the screen view and passes
 * the press on. No consent is stored here, so that is up to the caller's callback.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useLogScreenView } from '@/core/navigation/useLogScreenView';
import { FooterSingleButton } from '@/design-system/components/footer/FooterSingleButton';
import { GAP_SIZE, HORIZONTAL_PADDING } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

/** A text to agree to; `name` is that of its screen view. */
function ConsentText({ copyID, name, onAccept }: { copyID: CopyId; name: string; onAccept: () => void }) {
  const { logScreen } = useLogScreenView();
  // Being in an effect, the view is not logged again by a re-render, as long as `logScreen` and
  // `name` stay the same.
  useEffect(() => {
    logScreen({ screenClass: name, screenName: name });
  }, [logScreen, name]);

  // "PrivacyNotice" becomes "privacynoticecomponent" in the test IDs, so a changed `name` alters
  // both these IDs and the logged screen.
  const component = `${name.toLowerCase()}component`;
  return (
    <TextContainer testID={`pro_elm_textcontainer_${component}_testid`}>
      <Page tabIndex={0} showsVerticalScrollIndicator={false} contentContainerStyle={PADDED}>
        <TextBase copyID={copyID} textType="body1" idTest={`pro_elm_textbase_${component}_testid`} />
      </Page>
      <FooterSingleButton
        copyID="GENERAL_TERMS_AND_CONDITIONS_AGREE_CONTINUE"
        automatedId={`pro_elm_buttoninitial_${component}_handler_testid`}
        withoutBottomTabs
        onPress={onAccept}
      />
    </TextContainer>
  );
}

export const TermsAndConditionsComponent = ({ onAcceptTerms }: { onAcceptTerms: () => void }) => (
  <ConsentText name="TermsAndConditions" copyID="GENERAL_LEGAL_TERMSANDCONDITIONS" onAccept={onAcceptTerms} />
);

export const PrivacyNoticeComponent = ({ onAcceptPrivacyNotice }: { onAcceptPrivacyNotice: () => void }) => (
  <ConsentText
    name="PrivacyNotice"
    copyID="ZQR_COMPREHENSIVE_PRIVACY_DESC"
    onAccept={onAcceptPrivacyNotice}
  />
);

export const PrivacyEuropeanNoticeComponent = (props: { onAcceptPrivacyEuropeanNotice: () => void }) => (
  <ConsentText
    name="PrivacyEuropeanNotice"
    copyID="ZQR_EUROPEAN_PRIVACY_DESC"
    onAccept={props.onAcceptPrivacyEuropeanNotice}
  />
);

/**
 * `paddingBottom` wins over `padding` at the lower edge, which leaves fifteen gaps free below the
 * text.
 */
const PADDED = { padding: HORIZONTAL_PADDING, paddingBottom: 15 * GAP_SIZE };

const TextContainer = styled.View`
  flex: 1;
`;

const Page = styled.ScrollView`
  flex: 1;
`;
