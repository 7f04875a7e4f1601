/*
 * Shows a form field for a new password or PIN with the list of its criteria below. Typing and
 * leaving the field both call handleHideCriteria, which decides whether the list is wanted, and an
 * effect turns that wish into visibility, late when the list folds. The rows are worked out from
 * the watched form value on each render, so they hold no state of their own. NewSecretField needs
 * a react-hook-form provider above it.
 */
import { useEffect, useState } from 'react';
import { useFormContext, useWatch } from 'react-hook-form';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { Input } from '@/design-system/components/forms/Input';
import type { InputProps } from '@/design-system/components/forms/inputProps';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import CustomIcon from '@/icons/CustomIcon';
import type { Criterion } from './criteria';
import { getValidationsPasswordError } from './criteria';
import { Lines } from './Step';

const PIN = { type: 'number', maxLength: 4, autoComplete: 'off' } as const;
const PASSWORD = { autoComplete: 'new-password', textContentType: 'newPassword' } as const;

/** A field in which a new password or PIN is typed, or typed again. */
export function SecretInput({ isPin = false, ...input }: InputProps & { isPin?: boolean }) {
  // The caller's props come after the presets and can replace them, while isHidden and the two
  // props behind it come last, so no caller can change those.
  return (
    <Input {...(isPin ? PIN : PASSWORD)} {...input} isHidden canBeShownIfHidden showRemoveButton={false} />
  );
}

interface NewSecretFieldProps {
  name: 'nip' | 'password';
  copyID: CopyId;
  /** "marks" only ticks its rows off. "colours" also reddens what is missing, and folds once the secret is good. */
  checklist?: 'colours' | 'marks';
}

/** The field for a new password or PIN, over the list of what it must fulfil. */
export function NewSecretField({ checklist = 'colours', copyID, name }: NewSecretFieldProps) {
  const { handleHideCriteria, isAlarmed, isVisible, rows } = useCriteria(name);
  // With "marks" the list stays on screen whatever isVisible says.
  const hasColours = checklist === 'colours';
  return (
    <Lines>
      <SecretInput
        name={name}
        copyID={copyID}
        isPin={name === 'nip'}
        onChangeText={() => handleHideCriteria(false)}
        onFieldBlur={() => handleHideCriteria(true)}
      />
      {(isVisible || !hasColours) && (
        <List role="list">
          {rows.map((row) => (
            <CriterionRow key={row.copyID} {...row} hasColours={hasColours} isAlarmed={isAlarmed} />
          ))}
        </List>
      )}
    </Lines>
  );
}

/** In ms. The list folds late, so that the press which left the field does not find its target moved. */
const FOLDS_AFTER = 600;

/**
 * Here isWanted is the decision and isVisible is what gets drawn; they differ only while the timer
 * is pending.
 */
function useCriteria(name: NewSecretFieldProps['name']) {
  const { getFieldState, getValues, trigger } = useFormContext();
  const typed: string = useWatch({ name }) ?? '';
  const [isTouched, setIsTouched] = useState(false);
  const [isWanted, setIsWanted] = useState(true);
  const [isVisible, setIsVisible] = useState(true);
  // If the field is left with a good secret and typed in again 200 ms later, the cleanup cancels
  // the pending fold and the list does not blink away.
  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(isWanted), isWanted ? 0 : FOLDS_AFTER);
    return () => clearTimeout(timer);
  }, [isWanted]);

  // In a filled field the list is wanted during typing even when all criteria are met, and it
  // stays after leaving while one is unmet.
  const handleHideCriteria = (isLeft: boolean): void => {
    // The form is asked at the moment of the call, because typed belongs to the last render and
    // may lag behind.
    const secret: string = getValues(name) ?? '';
    const isGood = getValidationsPasswordError(name === 'nip', secret).every(({ isMet }) => isMet);
    if (isLeft) setIsTouched(true);
    // An empty field that is in error says itself what it wants, and needs no list.
    setIsWanted(secret === '' ? !getFieldState(name).invalid : !(isGood && isLeft));
    // An edit here can change whether the repeated secret matches, so that field is validated
    // again, but not while it is still empty, or it would show an error too early.
    const repeat = name === 'nip' ? 'confirmNip' : 'confirmPassword';
    if (getValues(repeat)) trigger(repeat);
  };

  return {
    handleHideCriteria,
    isAlarmed: isTouched || typed !== '',
    isVisible,
    rows: getValidationsPasswordError(name === 'nip', typed),
  };
}

function CriterionRow({
  copyID,
  hasColours,
  isAlarmed,
  isMet,
}: Criterion & { hasColours: boolean; isAlarmed: boolean }) {
  const { Text } = useTheme().theme.colors;
  const translateNow = useTranslate();
  // Unmet rows keep the plain colour until something is typed or the field is left, so that an
  // untouched form does not open full of errors.
  const unmet = isAlarmed ? 'TextCanceled' : 'TextPrimary';
  const colour = isMet ? 'TextSuccess' : unmet;
  const state = translateNow(isMet ? 'ZQR_CRITERIA_MET' : 'ZQR_CRITERIA_UNMET');
  // The label adds the state in words, which otherwise only the icon and the colour would tell.
  return (
    <Row accessible role="listitem" aria-label={`${translateNow(copyID)}: ${state}`}>
      {hasColours ? (
        <CustomIcon
          name={isMet ? 'SystemControlsCheckcircle18' : 'SystemControlsError18'}
          color={Text[colour]}
        />
      ) : (
        <CustomIcon
          name={isMet ? 'SystemControlsCheckcircleGreenFilled16' : 'SystemControlsWarningfilledRed16'}
        />
      )}
      <Caption copyID={copyID} textType="caption1" fontColor={hasColours ? colour : 'TextSeconday'} />
    </Row>
  );
}

const List = styled.View`
  gap: ${GAP_SIZE / 2}px;
  padding: 0px 11px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE}px;
`;

const Caption = styled(TextBase)`
  flex: 1;
`;
