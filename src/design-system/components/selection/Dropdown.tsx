/*
 * Draws a form field that opens a bottom sheet with its items. The controller holds the choice,
 * the error and the open state; a press on the field calls its `open`, and a press on an item
 * calls its `pick`. The sheet reports its position back through `onChange`, which keeps the
 * controller informed and moves on to the list once the sheet is up.
 */
import { useId, useRef } from 'react';
import { View } from 'react-native';
import { asIs } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { FormError } from '@/design-system/components/forms/FormError';
import { InputIcon } from '@/design-system/components/forms/InputIcon';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { CustomBottomSheetModal } from '@/design-system/components/sheets/CustomBottomSheetModal';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import { Containervalues, DropdownLabel, DropdownRow, IconsContainer } from './Dropdown.styles';
import { DropdownList } from './DropdownList';
import { enterList, openerAccess } from './listAccess';
import type { DropdownProps } from './useDropdownController';
import { useDropdownController } from './useDropdownController';

/** More items than these get a sheet of a fixed height, so that the form stays in sight. */
const LONG_LIST = 7;

/** The pick list of a form: it stands within the form's context and sets the field `name`. */
export function Dropdown(props: DropdownProps) {
  // The same class goes to the field and the list, so a choice masked in one is not readable in
  // the other.
  const { items, fsClass = fsClassValues.fsMask, testID = '' } = props;
  // The controller's `list` is the ref of the sheet; it is renamed because `list` below is the
  // view that holds the items.
  const { list: sheet, ...controller } = useDropdownController(props);
  const { chosen, errorMessage, fieldRef, hasError, isOpen, label, placeholder } = controller;
  const breakpoint = useBreakpoint();
  // Shared by the field and its `FormError`, so that the two can be tied together for a screen
  // reader.
  const errorId = useId();
  const list = useRef<View>(null);
  // Empty while nothing is chosen, which lets the placeholder take its place; with neither, the
  // label stands alone in the larger `body1`.
  const value = chosen?.label ?? '';
  // Seven items still size the sheet to its content; the eighth switches to the fixed 60% and a
  // list that scrolls.
  const isLong = items.length > LONG_LIST;

  return (
    <View>
      <Touchable
        aria-expanded={isOpen}
        {...openerAccess({ fieldRef, hasError, errorId })}
        testID={testID}
        accessibilityLabel={getTextLabel(testID)}
        onLayout={controller.handleOnLayout}
        onPress={controller.open}
      >
        <DropdownRow $breakpoint={breakpoint} $hasError={hasError} $isFocused={isOpen}>
          <Containervalues $maxWidth={controller.dropdownMaxWidth}>
            <DropdownLabel
              copyID={asIs(label)}
              textType={value || placeholder ? 'caption1' : 'body1'}
              fontColor={placeholder && !value ? 'TextPrimary' : 'TextSeconday'}
              numberOfLines={2}
            />
            {(value || placeholder) !== '' && (
              <TextBase
                copyID={asIs(value || placeholder)}
                textType="body1"
                fontColor={value ? 'TextPrimary' : 'TextSeconday'}
                fsClass={fsClass}
                numberOfLines={2}
              />
            )}
          </Containervalues>
          <IconsContainer>
            <InputIcon icon="dropdown" hasError={hasError} />
          </IconsContainer>
        </DropdownRow>
      </Touchable>
      {hasError && <FormError errorMessage={errorMessage} isFocused={isOpen} nativeID={errorId} />}
      <CustomBottomSheetModal
        ref={sheet}
        enableDynamicSizing={!isLong}
        snapPoints={['60%']}
        accessibilityLabel={label}
        onChange={(index) => {
          controller.onListChange(index);
          // A negative index means that the sheet is closed, so there is no list to enter.
          if (index >= 0) enterList(list.current);
        }}
      >
        <DropdownList
          ref={list}
          title={label}
          items={items}
          chosen={chosen}
          pick={controller.pick}
          isLong={isLong}
          fsClass={fsClass}
        />
      </CustomBottomSheetModal>
    </View>
  );
}
