import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import styled from 'styled-components/native';
import { getLinkToCMSImage } from '@/core/cms/linkToCMSImage';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { AppButton } from '@/design-system/components/buttons/AppButton';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { PressedCard, RowCard } from '@/design-system/components/sections/RowCard';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { TextColor } from '@/design-system/components/text/textColor';
import type { TextType } from '@/design-system/theme/typography';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { CMSPicture } from '@/reservation/flight-details/CMSPicture';

interface Words {
  title: Copy;
  /** The traveller's name, which no recording of the screen is to show. */
  titleParams?: CopyOptions;
  titleTextType?: TextType;
  description?: Copy;
  descriptionParams?: CopyOptions;
  descriptionFontColor?: TextColor;
  redirectToFlow?: () => void;
  testID?: string;
}

interface WithButtonProps extends Words {
  descriptionTextType?: TextType;
  buttonText: Copy;
  /** Path of a picture of the CMS; without one the `icon` stands there. */
  image?: string;
  icon?: ReactElement;
}

/** A picture beside two texts, and a button below them. */
export function ButtonCardWithButton({
  buttonText,
  description,
  descriptionFontColor = 'TextSeconday',
  descriptionParams,
  descriptionTextType = 'callout1',
  icon,
  image,
  redirectToFlow,
  testID,
  title,
  titleParams,
  titleTextType = 'body2',
}: WithButtonProps) {
  const isBelow = useBreakpoint() !== 'default' && Boolean(image);
  return (
    <Card testID={testID}>
      <Row style={isBelow && styles.wrapping}>
        {image ? <CMSPicture uri={getLinkToCMSImage(image)} width={124} height={96} /> : icon}
        <Lines style={isBelow && styles.below}>
          <TextBase
            copyID={title}
            copyIDOptions={titleParams}
            textType={titleTextType}
            isMasked={titleParams !== undefined}
          />
          <TextBase
            copyID={description}
            copyIDOptions={descriptionParams}
            fontColor={descriptionFontColor}
            textType={descriptionTextType}
          />
        </Lines>
      </Row>
      <AppButton appearance="outline" copyID={buttonText} onPress={redirectToFlow} />
    </Card>
  );
}

interface WithDescriptionProps extends Words {
  /** Ticked off in the place of a description. */
  checks?: Copy[];
  /** Drawn, or the path of a picture of the CMS. */
  icon?: ReactElement | string;
  iconSize?: { width: number; height: number };
  iconName?: IconName;
  chevron?: IconName;
  containerStyle?: StyleProp<ViewStyle>;
}

const USUAL_ICON = { width: 60, height: 60 };

/** A row that leads on; without `redirectToFlow` it only tells. */
export function ButtonCardWithDescription({
  checks,
  chevron = 'SystemControlsArrowRight10',
  containerStyle,
  description,
  descriptionFontColor = 'TextPrimary',
  descriptionParams,
  icon,
  iconName,
  iconSize,
  redirectToFlow,
  testID,
  title,
  titleParams,
  titleTextType,
}: WithDescriptionProps) {
  const breakpoint = useBreakpoint();
  const isAbove = breakpoint === 'high';
  const picture = (
    <>
      {typeof icon === 'string' ? (
        <CMSPicture uri={getLinkToCMSImage(icon)} {...(iconSize ?? USUAL_ICON)} />
      ) : (
        icon
      )}
      {iconName && <CustomIcon name={iconName} />}
    </>
  );
  const content = (
    <>
      {!isAbove && picture}
      <Lines>
        {isAbove && picture}
        <TextBase
          copyID={title}
          copyIDOptions={titleParams}
          textType={titleTextType ?? (description ? 'footnote' : 'callout1')}
          isMasked={titleParams !== undefined}
        />
        {description ? (
          <TextBase
            copyID={description}
            copyIDOptions={descriptionParams}
            fontColor={descriptionFontColor}
            textType="callout1"
          />
        ) : (
          <Checks $isColumn={breakpoint !== 'default'}>
            {checks?.map((check) => (
              <Check key={check}>
                <CustomIcon name="SystemControlsCheck16" />
                <TextBase copyID={check} fontColor="TextSeconday" textType="caption1" />
              </Check>
            ))}
          </Checks>
        )}
      </Lines>
    </>
  );
  return redirectToFlow ? (
    <PressedCard onPress={redirectToFlow} style={containerStyle} testID={testID}>
      {content}
      <CustomIcon name={chevron} />
    </PressedCard>
  ) : (
    <RowCard style={containerStyle} testID={testID}>
      {content}
    </RowCard>
  );
}

interface AnniversaryProps {
  image: string;
  title: Copy;
  subtitle: Copy;
  /** As `titleParams`, for both texts. */
  copyIDOptions?: CopyOptions;
  testID?: string;
}

/** A greeting that leads nowhere. */
export function AnniversaryPromoCard({ copyIDOptions, image, subtitle, testID, title }: AnniversaryProps) {
  const isMasked = copyIDOptions !== undefined;
  return (
    <Card testID={testID}>
      <Row>
        <CMSPicture uri={getLinkToCMSImage(image)} width={76} height={45} />
        <Lines>
          <TextBase copyID={title} copyIDOptions={copyIDOptions} textType="body2" isMasked={isMasked} />
        </Lines>
      </Row>
      <TextBase
        copyID={subtitle}
        copyIDOptions={copyIDOptions}
        fontColor="TextSeconday"
        textType="callout1"
        isMasked={isMasked}
      />
    </Card>
  );
}

// Large letters have no room beside the picture.
const styles = StyleSheet.create({
  wrapping: { flexWrap: 'wrap' },
  below: { minWidth: '100%' },
});

const Card = styled(RowCard)`
  flex-direction: column;
  align-items: stretch;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 16px;
`;

const Lines = styled.View`
  flex: 1;
  gap: 6px;
`;

const Checks = styled.View<{ $isColumn: boolean }>`
  flex-flow: ${({ $isColumn }) => ($isColumn ? 'column' : 'row')} wrap;
  gap: 8px;
`;

const Check = styled(Row)`
  gap: 4px;
`;
