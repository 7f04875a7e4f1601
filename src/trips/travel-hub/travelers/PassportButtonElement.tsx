/*
 * Draws a pressable card whose title and subtitle come from the app state instead of the app's own
 * copy. The hook picks the words for the current language, and the card leaves to its parent both
 * what a press does and whether a passport is needed at all.
 */
import styled from 'styled-components/native';
import { asIs } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import CustomIcon from '@/icons/CustomIcon';
import { ChevronRightIcon } from '@/icons/standalone/IconComponents';
import { useAppState } from '@/telemetry/experiments/useAppState';

/** By these names the experiment finds the card in the recordings. */
const REPLAY = { fsClass: 'ABtest_DocV', dataSet: { fsClass: 'ABtest_DocV' } };

/** Asks for the passport, in the words that an experiment tries out; nothing where none runs. */
export function PassportButtonElement({ action }: { action: () => void }) {
  const { texts } = usePassportButton();
  if (!texts) return null;
  return (
    <Card onPress={action} {...REPLAY}>
      <CustomIcon name="SystemControlsPassport" />
      <Words>
        <TextBase copyID={asIs(texts.title)} textType="footnote" />
        <TextBase copyID={asIs(texts.subtitle)} textType="callout1" fontColor="TextSeconday" />
      </Words>
      <ChevronRightIcon />
    </Card>
  );
}

/**
 * Only the first entry of the list is used. If it lacks the current language, its English words
 * stand in, so an entry with just `en` shows English to everyone. An empty list gives undefined
 * texts, and then the card is not drawn.
 */
export function usePassportButton() {
  const [first] = useAppState().passportButtonTexts;
  const languageCode = useLanguageCode();
  return { texts: first?.[languageCode] ?? first?.en };
}

const Card = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
  padding: ${2 * GAP_SIZE}px;
  border: 1px solid ${({ theme }) => theme.colors.Elements.DivideInPage};
  border-radius: ${CORNER_RADIUS}px;
`;

const Words = styled.View`
  flex: 1;
`;
