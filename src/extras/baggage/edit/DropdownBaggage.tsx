/*
 * Shows the flights a bag is for as one row and, where there are several options, opens a bottom
 * sheet of rows to tick. The selection is not kept here: `selected` comes from the parent, and a
 * press on a choice passes a complete replacement list of leg codes to `onChange`, so the row and
 * the sheet redraw from the same prop. The button in the sheet only closes it, because each press
 * has already taken effect.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { formatDateReravoZoz } from '@/core/dates/tripLabels';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { ChoiceRow } from '@/design-system/components/flow/ChoiceRow';
import { CardList } from '@/design-system/components/flow/cards';
import { FlowRow } from '@/design-system/components/flow/rows';
import { SheetBody } from '@/design-system/components/flow/SheetBody';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import type { SheetModalControls } from '@/design-system/components/sheets/sheet';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { LegOption } from './useAddBaggageController';

interface DropdownBaggageProps {
  options: LegOption[];
  /** Leg codes. */
  selected: string[];
  onChange: (selected: string[]) => void;
}

/** The flights that a bag is for; where there are several, a press lets the traveller choose. */
export function DropdownBaggage({ onChange, options, selected }: DropdownBaggageProps) {
  const sheet = useRef<SheetModalControls>(null);
  const hasChoice = options.length > 1;
  // With a single option this stays false, so the row names that flight. Comparing lengths relies
  // on `selected` holding distinct codes that all occur in `options`: two of three gives false,
  // three of three gives true.
  const isAll = hasChoice && selected.length === options.length;
  // Labels follow the order of `options`, not the order of the presses; a code with no matching
  // option adds no label.
  const labels = options.filter(({ legCode }) => selected.includes(legCode)).map(({ label }) => label);
  // This return has to stay below `useRef`, so that the hook also runs while the list is empty.
  if (options.length === 0) return null;
  return (
    <View>
      <CardList>
        <FlowRow
          title="TH_BAGS_SELECT_FLIGHTS"
          detail={isAll ? 'TH_BAGS_ALL_FLIGHTS' : asIs(labels.join(', '))}
          onPress={hasChoice ? () => sheet.current?.present() : undefined}
        />
      </CardList>
      <CustomBottomSheetModal ref={sheet} enableDynamicSizing>
        <SheetBody>
          <TextBase copyID="TH_BAGS_WHICH_FLIGHTS" textType="title3" role="heading" />
          <CardList>
            <ChoiceRow
              isMultiple
              title="TH_BAGS_ALL_FLIGHTS"
              isChosen={isAll}
              isDisabled={options.some(({ obstacle }) => obstacle)}
              onPress={() => onChange(isAll ? [] : options.map(({ legCode }) => legCode))}
            />
            {options.map(({ departure, label, legCode, obstacle }) => {
              // Decides which way the press goes: with A and B selected, pressing A passes on [B],
              // and pressing C passes on [A, B, C]. Both build a new array and leave the prop
              // untouched.
              const isChosen = selected.includes(legCode);
              return (
                <ChoiceRow
                  key={legCode}
                  isMultiple
                  title={asIs(label)}
                  detail={obstacle ?? asIs(formatDateReravoZoz(departure))}
                  isChosen={isChosen}
                  isDisabled={obstacle !== undefined}
                  onPress={() =>
                    onChange(isChosen ? selected.filter((code) => code !== legCode) : [...selected, legCode])
                  }
                />
              );
            })}
          </CardList>
          <AppButton copyID="GENERAL_DONE_ALERT" onPress={() => sheet.current?.dismiss()} />
        </SheetBody>
      </CustomBottomSheetModal>
    </View>
  );
}
