/*
 * Shows a card with a text and a button from the editors' content, or nothing while there is no
 * such card, and runs the card's action on a press.
 */
import { asIs } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { Card, Column } from '@/design-system/components/flow/cards';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useCallToAction } from '../common/useCallToAction';
import { useActivityTranslationsViewModel } from './useRewardsActivityViewModel';

/** What the editors offer to whoever has read to the end. */
export function RewardsWrapper({ close }: { close?: () => void }) {
  const card = useActivityTranslationsViewModel().dataActivityTranslationsCMS?.endCard;
  const { execute } = useCallToAction();
  if (!card) return null;
  return (
    <Card>
      <Column $gap={12}>
        <TextBase copyID={asIs(card.title)} textType="body2" />
        <AppButton
          appearance="outline"
          isSmall
          copyID={asIs(card.textButton)}
          onPress={() => {
            // Inside a sheet, the sheet is told to close before the action starts; at the end of
            // the list there is nothing to close, and no callback is passed.
            close?.();
            execute(card.actionType, card.ctaButton);
          }}
        />
      </Column>
    </Card>
  );
}
