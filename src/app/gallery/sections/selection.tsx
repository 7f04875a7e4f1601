/*
 * Shows the controls for choosing something, all within one `GalleryForm`. The controls with a
 * `name` belong to that form, which gets its start values and rules from the constants at the top.
 * The others take their state from props: fixed ones in the bare samples, and local state in
 * `Choices`, `Switches` and `OnePill`, where each instance keeps its own. Pressing one of those
 * therefore leaves the form's values alone.
 */
import { useState } from 'react';
import { SwitchInitial } from '@/checkin/promotions/SwitchInitial';
import { asIs } from '@/core/copy/translate';
import { checkBoxValidation } from '@/core/validation/accountRules';
import { required } from '@/core/validation/fieldRule';
import { GapView } from '@/design-system/components/layout/GapView';
import { LayoutRow } from '@/design-system/components/layout/LayoutRow';
import { LayoutRowContainer } from '@/design-system/components/layout/LayoutRowContainer';
import { AppToggle } from '@/design-system/components/selection/AppToggle';
import { CheckBoxComponent } from '@/design-system/components/selection/CheckBoxComponent';
import { Checkbox } from '@/design-system/components/selection/Checkbox';
import { Dropdown } from '@/design-system/components/selection/Dropdown';
import { RadioButton } from '@/design-system/components/selection/RadioButton';
import { RadioInput } from '@/design-system/components/selection/RadioInput';
import { SegmentPillToggles } from '@/design-system/components/selection/SegmentPillToggles';
import { SwitchButton } from '@/design-system/components/selection/SwitchButton';
import { Toggle } from '@/design-system/components/selection/Toggle';
import { DateInput } from '@/pickers/dates/DateInput';
import { GalleryForm } from '../GalleryForm';
import { Sample } from '../Sample';

const consent =
  'I have read the terms and conditions and the privacy notice, and I agree that my data is used for this trip.';

/**
 * Values are padded to two digits: index 0 gives `01` and index 30 gives `31`. The start value of
 * `day` has to be written the same way to match an item. The month list reuses the first twelve,
 * `01` to `12`.
 */
const days = Array.from({ length: 31 }, (_, index) => {
  const day = String(index + 1).padStart(2, '0');
  return { label: day, value: day };
});

/**
 * The keys are the names of form fields. Neither `terms` nor `year` has a start value in `values`,
 * so both rules meet a field that hasn't been filled in.
 */
const rules = { terms: checkBoxValidation, year: required('CKI_CHECK_IN_EMPTY') };
/**
 * `checked` is the name of both a check box and the normal-sized toggle, so one start value serves
 * the two. Renaming it here means renaming it in both places.
 */
const values = { checked: true, locked: true, day: '28' };

/**
 * `minimumDate` is made anew at each render, so the earliest expiry follows the current day
 * instead of the moment the module was loaded.
 */
export function SelectionSection() {
  return (
    <GalleryForm values={values} rules={rules}>
      <GapView verticalSpacing={3}>
        <Sample name="Check boxes: checked, in error, disabled, bare">
          <Checkbox name="checked" label="Save to my profile" />
          <Checkbox name="terms" label={consent} />
          <Checkbox name="locked" label="Already accepted" disabled />
          <LayoutRowContainer gap={2} alignItems="center">
            <CheckBoxComponent accessibilityLabel="Empty" />
            <CheckBoxComponent accessibilityLabel="Checked" isChecked />
            <CheckBoxComponent accessibilityLabel="In error" isChecked hasError />
            <CheckBoxComponent accessibilityLabel="Disabled" isDisabled />
            <RadioButton />
            <RadioButton isSelected />
          </LayoutRowContainer>
        </Sample>
        <Sample name="Choices">
          <Choices isCircle />
          <Choices isCircle={false} />
        </Sample>
        <Sample name="Switches">
          <Switches />
        </Sample>
        <Sample name="Switches of a form: small, normal, disabled">
          <LayoutRowContainer gap={2} alignItems="center">
            <Toggle name="small" copyID={asIs('Small')} />
            <Toggle name="checked" copyID={asIs('Normal')} size="normal" />
            <Toggle name="off" copyID={asIs('Disabled')} isDisabled />
          </LayoutRowContainer>
        </Sample>
        <Sample name="Dates: a birth date, a month">
          <DateInput name="born" label="Date of birth" subtractYears={0} typeFormat="slash" />
          <DateInput name="expires" label="Expiry" monthYear minimumDate={new Date()} />
        </Sample>
        <Sample name="Pills: one choice, outlined, several choices">
          <OnePill names={['Money', 'Points']} />
          <OnePill
            names={['TH_RERAVOZOZ_ROUND_TRIP', 'TH_RERAVOZOZ_ONE_WAY', 'TH_RERAVOZOZ_MULTICITY']}
            outline
          />
          <SegmentPillToggles tabs={separate} />
        </Sample>
        <Sample name="Pick lists: chosen, empty, in error">
          <LayoutRow>
            <Dropdown colWidth={6} name="day" copyID={asIs('Day')} items={days} />
            <Dropdown
              colWidth={6}
              name="month"
              copyID={asIs('Month')}
              placeholderCopyID={asIs('Choose')}
              items={days.slice(0, 12)}
            />
          </LayoutRow>
          <Dropdown name="year" copyID={asIs('Year')} items={days} />
        </Sample>
      </GapView>
    </GalleryForm>
  );
}

/**
 * Just the first pill, index 0, is active. The list is a constant without press handlers, so
 * nothing in this section changes which pills are active. Standing below its user does no harm,
 * since it is read at render, after the module has loaded.
 */
const separate = ['1', '2', '3', '4'].map((pillText, index) => ({ pillText, isActive: index === 0 }));

/**
 * Keeps its choice in local state, so the round and the square list on the same screen change
 * independently. It returns an array, which is why each input needs a key.
 */
function Choices({ isCircle }: { isCircle: boolean }) {
  const [choice, setChoice] = useState('bank');
  const choices = [
    { value: 'bank', copyID: asIs('Refund to my card'), subTitle: asIs('Up to 30 days') },
    { value: 'voucher', copyID: asIs('Voucher') },
    { value: 'none', copyID: asIs('Not possible'), disabled: true },
  ];
  // `isCircle` and `checked` come after the spread, so an entry can't override them. The handler
  // checks `disabled` too: for `none` it stops at `!true`, while entries without the flag give
  // `!undefined` and set the choice.
  return choices.map((each) => (
    <RadioInput
      key={each.value}
      {...each}
      isCircle={isCircle}
      checked={choice === each.value}
      handlePress={(value) => !each.disabled && setChoice(value)}
    />
  ));
}

/**
 * One boolean drives three of the four switches. `AppToggle` shows its opposite, so at the start
 * the first switch is on and that one is off, and pressing either flips both. The disabled switch
 * stays on whatever the state is.
 */
function Switches() {
  const [isOn, setIsOn] = useState(true);
  return (
    <>
      <SwitchButton
        text={asIs('Gate changes')}
        subtitle={asIs('We write as soon as your gate is known')}
        isEnabled={isOn}
        toggleSwitch={setIsOn}
      />
      <SwitchButton text={asIs('Not available')} isEnabled toggleSwitch={setIsOn} isDisabled />
      <AppToggle
        title={asIs('Same cabin for all flights')}
        value={!isOn}
        handleChange={() => setIsOn(!isOn)}
      />
      <SwitchInitial label="Below its label" isEnabled={isOn} setValue={setIsOn} />
    </>
  );
}

/**
 * The first name is active at the start. Pills are told apart by their text alone, so the names
 * must differ: two equal ones would light up together.
 */
function OnePill({ names, outline }: { names: string[]; outline?: boolean }) {
  const [active, setActive] = useState(names[0]);
  // Each pill gets the state setter itself as its handler. Whatever it is called with becomes the
  // active name, and if that isn't one of `names`, no pill is active.
  const tabs = names.map((pillText) => ({
    pillText,
    isActive: pillText === active,
    outline,
    handlePress: setActive,
  }));
  return <SegmentPillToggles tabs={tabs} outline={outline} />;
}
