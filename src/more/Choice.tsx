/*
 * Shows a title above a group of rows and marks the one whose value equals `chosen`. It keeps no
 * choice itself: a press only calls `onChoose`, and the mark moves once the parent passes a new
 * `chosen`.
 */
import type { Copy } from '@/core/copy/translate';
import { MenuCard, MenuRow } from '@/design-system/components/containers/MenuCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';

interface ChoiceProps<Value> {
  title: Copy;
  options: { value: Value; title: Copy }[];
  /**
   * Wider than `Value`, so a value outside the options is allowed and marks no row.
   */
  chosen: string | number;
  onChoose: (value: Value) => void;
}

/** One of a few, each in a row of its own. */
export function Choice<Value extends string | number>({
  title,
  options,
  chosen,
  onChoose,
}: ChoiceProps<Value>) {
  return (
    <>
      <TextBase copyID={title} textType="title4" role="heading" />
      <MenuCard role="radiogroup">
        {options.map((option) => {
          // Strict comparison: the number 1 does not match the text '1'.
          const isChosen = option.value === chosen;
          return (
            <MenuRow
              key={option.value}
              title={option.title}
              isChosen={isChosen}
              right={isChosen && <CustomIcon name="SystemControlsCheck24" />}
              onPress={() => onChoose(option.value)}
            />
          );
        })}
      </MenuCard>
    </>
  );
}
