/*
 * Draws a bordered card in one of two layouts, and keeps its optional switch in step with work
 * that can fail. The switch lives in a small form of its own, whose value starts from the
 * caller's. A press goes to the caller's `onSwitch`, and the answer to that decides the value that
 * the form ends up with. Presses are handled one at a time, in the order they came.
 */
import { useRef, useState } from 'react';
import { FormProvider, useForm } from 'react-hook-form';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { Toggle } from '@/design-system/components/selection/Toggle';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import { useTheme } from '@/design-system/theme/GlobalThemeContext';
import { CORNER_RADIUS } from '@/design-system/theme/looks';
import type { TextType } from '@/design-system/theme/typography';
import CustomIcon from '@/icons/CustomIcon';
import type { AskedName } from '@/icons/iconNames';

interface CardWithDescriptionProps<Name extends string> {
  title: Copy;
  titleOptions?: CopyOptions;
  titleTextType?: TextType;
  subtitle?: Copy;
  subtitleOptions?: CopyOptions;
  description?: Copy;
  descriptionOptions?: CopyOptions;
  descriptionFontColor?: TextColor;
  icon: AskedName<Name>;
  /** White on dark ground, and the text's colour on light, unless given. */
  iconColor?: string;
  /** Title and subtitle alone, with the icon in the title's line. */
  iconAlignTitle?: boolean;
  /**
   * Counts in the default layout only; with `iconAlignTitle` no switch is drawn.
   */
  showSwitchButton?: boolean;
  isSwitchedOn?: boolean;
  /** Does what the switch says; without success that goes back. */
  onSwitch?: (isOn: boolean) => Promise<boolean>;
  testID?: string;
}

/** A framed note with an icon, up to three texts and, if asked for, a switch. */
export function CardWithDescription<Name extends string>(props: CardWithDescriptionProps<Name>) {
  const { title, subtitle, description, titleTextType = 'body2', testID } = props;
  const { descriptionFontColor = 'TextSeconday', iconAlignTitle = false, showSwitchButton = false } = props;
  // Runs for a card without a switch too, since a hook may not depend on a condition.
  const { follow, methods, theme } = useCardWithDescription(props);
  const icon = (
    <CustomIcon<Name> name={props.icon} color={props.iconColor ?? theme.colors.IconsNew.IconPrimary} />
  );

  return (
    <Card testID={testID} accessibilityLabel={getTextLabel(testID)}>
      {iconAlignTitle ? (
        <Texts>
          <TitleRow>
            {icon}
            <Title copyID={title} textType="body2" />
          </TitleRow>
          {subtitle && <Indented copyID={subtitle} textType="callout1" />}
        </Texts>
      ) : (
        <>
          {icon}
          <Texts>
            <TextBase copyID={title} copyIDOptions={props.titleOptions} textType={titleTextType} />
            {subtitle && (
              <TextBase copyID={subtitle} copyIDOptions={props.subtitleOptions} textType="callout1" />
            )}
            {description && (
              <TextBase
                copyID={description}
                copyIDOptions={props.descriptionOptions}
                textType="callout1"
                fontColor={descriptionFontColor}
              />
            )}
          </Texts>
          {showSwitchButton && (
            <FormProvider {...methods}>
              <Toggle name="trackPrices" copyID={title} onSwitch={follow} />
            </FormProvider>
          )}
        </>
      )}
    </Card>
  );
}

/**
 * Holds the form behind the switch and passes presses on to `onSwitch`.
 */
export function useCardWithDescription({
  isSwitchedOn = false,
  onSwitch,
}: Pick<CardWithDescriptionProps<never>, 'isSwitchedOn' | 'onSwitch'>) {
  const { theme } = useTheme();
  const [isSwitchActive, setIsSwitchActive] = useState(false);
  // The end of the queue of presses. It starts out resolved, so the first press need not wait for
  // another; a ref keeps it across renders without causing one.
  const lastSwitch = useRef(Promise.resolve());
  // `values`, unlike `defaultValues`, makes the form follow `isSwitchedOn` when the caller changes
  // it later.
  const methods = useForm({ values: { trackPrices: isSwitchedOn }, mode: 'all' });
  return {
    theme,
    isSwitchActive,
    toggleSwitch: () => setIsSwitchActive(!isSwitchActive),
    methods,
    // Returns at once; the work goes on behind it. Without `onSwitch` nothing is queued and the
    // form's value is left as it is.
    follow: (isOn: boolean): void => {
      if (!onSwitch) return;
      // One press after the other, or an early "on" could end after the "off" that followed it.
      lastSwitch.current = lastSwitch.current.then(async () => {
        const isDone = await onSwitch(isOn);
        // Success keeps the value asked for, failure gives the opposite. Asked for on: done gives
        // true, not done false. Asked for off: done gives `true === false`, so off; not done gives
        // `false === false`, so on again.
        methods.setValue('trackPrices', isDone === isOn);
      });
    },
  };
}

const Card = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
  padding: 16px;
  border: 1px solid ${({ theme }) => theme.colors.Elements.DivideInPage};
  border-radius: ${CORNER_RADIUS}px;
`;

/**
 * Takes the width that the icon and the switch leave, so that long texts wrap instead of pushing
 * the switch out.
 */
const Texts = styled.View`
  flex: 1;
  gap: 4px;
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Title = styled(TextBase)`
  flex: 1;
`;

/**
 * Set in from the left because the title above it starts behind the icon and a gap of 8.
 */
const Indented = styled(TextBase)`
  margin-left: 32px;
`;
