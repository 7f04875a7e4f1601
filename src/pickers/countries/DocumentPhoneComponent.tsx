/*
 * Shows two inputs bound to two fields of the enclosing form and keeps those fields consistent
 * with each other. The controller watches both, has phonePartsOf read them together and writes
 * back whatever differs, so a number that brings its own code also changes the code field. The
 * code input cannot be typed in: pressing it opens a modal whose callbacks write the choice to the
 * form and validate. What the inputs show passes through transformations, while the form keeps the
 * bare digits.
 */
import { useEffect } from 'react';
import type { SetValueConfig } from 'react-hook-form';
import { useFormContext, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import { ModalCatalog } from '@/core/navigation/modals';
import { useNavigation } from '@/core/navigation/navigation';
import type { ModalRequest } from '@/core/navigation/params';
import { RootStackScreens } from '@/core/navigation/routes';
import { Input } from '@/design-system/components/forms/Input';
import type { InputProps } from '@/design-system/components/forms/inputProps';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useIsNarrow } from '@/design-system/components/layout/useBreakpoint';
import { fsClassValues } from '@/design-system/components/testing/sessionReplay';
import { phonePartsOf } from './phoneParts';

interface DocumentPhoneProps
  extends Pick<
    InputProps,
    'disableCreateCustomValues' | 'onlySetValueOnClean' | 'onlySetValueOnCleanOptions' | 'onSubmitEditing'
  > {
  /** The form's field for the calling code, without "+". */
  countryCodeName: string;
  /**
   * The form's field for the digits. While a calling code is being typed it holds that beginning
   * too, such as "+50".
   */
  numberName: string;
  /** The modal route on which the list of codes opens. */
  nameScreenModal?: string;
  /** The list opens on "FullModal". */
  isCheckinFlow?: boolean;
  /** The list opens on "ModalForm": the field stands in a modal itself. */
  isHoverModal?: boolean;
  /**
   * Handed to the list, which calls it in place of going back.
   */
  closeModal?: () => void;
  /** Closing the list without a choice validates the code. */
  enableValidationAfterTouch?: boolean;
  showLabelPhoneCode?: boolean;
  /**
   * Has no effect on a narrow screen.
   */
  showRemoveButtonPhone?: boolean;
  phoneOnFieldBlur?: () => void;
  testID?: string;
}

/** A phone number of the enclosing form: the calling code, which is chosen from a list, beside the digits. */
export function DocumentPhoneComponent(props: DocumentPhoneProps) {
  const { testID = '' } = props;
  const controller = useDocumentPhoneController(props);
  const isNarrow = useIsNarrow();
  return (
    <Row>
      <Code>
        <Input
          name={props.countryCodeName}
          copyID="GENERAL_PASSENGERINFO_CODE"
          icon="dropdown"
          editable={false}
          handleOnBlur={false}
          showLabel={props.showLabelPhoneCode}
          onPressIn={props.isHoverModal ? controller.openHoverModal : controller.openPhoneModal}
          transformData={controller.transformData}
          testID={testID && `${testID}_countrycode_input`}
        />
      </Code>
      <Digits>
        <Input
          name={props.numberName}
          copyID="GENERAL_PASSENGERINFO_PHONE"
          type="tel"
          hideCircledAlertIcon
          fsClass={fsClassValues.fsExclude}
          handleOnBlur={false}
          // The number needs all the room there is.
          showRemoveButton={isNarrow ? false : props.showRemoveButtonPhone}
          disableCreateCustomValues={props.disableCreateCustomValues}
          onlySetValueOnClean={props.onlySetValueOnClean}
          onlySetValueOnCleanOptions={props.onlySetValueOnCleanOptions}
          onFieldBlur={props.phoneOnFieldBlur}
          onSubmitEditing={props.onSubmitEditing}
          transformData={controller.cleanPhoneNumber}
          testID={testID && `${testID}_phonenumber_input`}
        />
      </Digits>
    </Row>
  );
}

/**
 * Without these options setValue would change the value but neither mark the field as dirty and
 * touched nor validate it.
 */
const AS_IF_TYPED: SetValueConfig = { shouldDirty: true, shouldTouch: true, shouldValidate: true };

function useDocumentPhoneController(props: DocumentPhoneProps) {
  const { closeModal, countryCodeName, nameScreenModal, numberName } = props;
  // The name of the route is put together at run time, hence the loose type.
  const navigation = useNavigation<Record<string, ModalRequest>>();
  const { setValue, trigger } = useFormContext();
  // A field without a value counts as empty text, so that the comparisons in the effect are
  // between strings.
  const chosenCode = String(useWatch({ name: countryCodeName }) ?? '');
  const typed = String(useWatch({ name: numberName }) ?? '');
  // With "52" chosen and "+1 212 555 0100" pasted, this gives "1" and "2125550100". Digits without
  // a code of their own leave the chosen one as it is.
  const { callingCode, number } = phonePartsOf(typed, chosenCode);

  // A field that already holds its part is left alone; otherwise each run would mark an untouched
  // form as touched and show its errors.
  useEffect(() => {
    // The code first: whether a number exists depends on it.
    if (callingCode !== chosenCode) setValue(countryCodeName, callingCode, AS_IF_TYPED);
    if (number !== typed) setValue(numberName, number, AS_IF_TYPED);
  }, [callingCode, chosenCode, countryCodeName, number, numberName, setValue, typed]);

  // The two callbacks exclude each other in LocationSelector: a choice calls onPress, closing by
  // the cross calls onDismiss.
  const openOn = (route: string): void =>
    navigation.navigate(route, {
      type: ModalCatalog.AREA_CODE,
      title: 'CKI_CHECK_IN_MODAL_AREA_CODE',
      closeModal,
      onPress: (code: string) => {
        setValue(countryCodeName, code, AS_IF_TYPED);
        // The same digits may be right for one code and wrong for another, so they are validated
        // again. An empty number is spared an error that nobody has caused yet.
        if (typed) trigger(numberName);
      },
      onDismiss: props.enableValidationAfterTouch ? () => trigger(countryCodeName) : undefined,
    });

  return {
    ...props,
    // Uses the same reading as the effect, so the text shown and the value stored agree. A begun
    // "+50" beside "52" stays as it is.
    cleanPhoneNumber: (text?: string): string => phonePartsOf(text, chosenCode).number,
    // For display alone: the field holds "502" while the input shows "+ 502".
    transformData: (code: string): string => `+ ${code}`,
    // The check-in flow wins over nameScreenModal, and an empty name falls back to the general
    // modal. isHoverModal goes before both, since the component then calls openHoverModal instead.
    openPhoneModal: (): void =>
      openOn(props.isCheckinFlow ? RootStackScreens.FULL_MODAL : nameScreenModal || RootStackScreens.MODAL),
    openHoverModal: (): void => openOn(RootStackScreens.MODAL_FORM),
  };
}

const Row = styled.View`
  flex-direction: row;
  align-items: flex-start;
  gap: ${GAP_SIZE}px;
`;

/* Room for three digits beside the arrow. */
const Code = styled.View`
  width: 116px;
`;

/**
 * Takes the width that the code and the gap leave over.
 */
const Digits = styled.View`
  flex: 1;
`;
