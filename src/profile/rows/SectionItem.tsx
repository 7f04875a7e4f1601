import type { PropsWithChildren } from 'react';
import styled, { useTheme } from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { useBreakpoint } from '@/design-system/components/layout/useBreakpoint';
import { TextBase } from '@/design-system/components/text/TextBase';
import CustomIcon from '@/icons/CustomIcon';
import type { IconName } from '@/icons/iconNames';
import { StatusMark } from './StatusMark';
import type { SectionItemData, SectionItemProps } from './sectionItemData';
import { useSectioItemCotroller, useSectionItemTravelController } from './useRowPress';

/** The row of one stored document, address or companion. */
export function SectionItem(props: SectionItemProps) {
  const { handlePress } = useSectioItemCotroller(props);
  return <Row data={props.data ?? {}} onPress={handlePress} testID={props.testID} />;
}

/** A row that sums up a part of the profile and leads to it. */
export function SectionItemTravel(props: SectionItemProps) {
  const { handlePress } = useSectionItemTravelController(props);
  const { colors } = useTheme();
  return (
    <Row data={props.data ?? {}} onPress={handlePress} testID={props.testID}>
      <CustomIcon name="SystemControlsChevronright24" color={colors.IconsNew.IconSecondary} />
    </Row>
  );
}

interface RowProps extends PropsWithChildren {
  data: SectionItemData;
  onPress: () => void;
  testID?: string;
}

function Row({ children, data, onPress, testID }: RowProps) {
  const { badge, description, footer, footerIcon, gapSpacing = 0.5, isTitleMasked, leftIcon, title } = data;
  const { colors } = useTheme();
  // Long words keep whole in large letters.
  const breakpoint = useBreakpoint();
  const gap = breakpoint === 'default' ? 2 * GAP_SIZE : GAP_SIZE / 2;
  const isIconAbove = breakpoint === 'high' && children !== undefined;
  return (
    <Pressed testID={testID} onPress={onPress} $gap={gap}>
      {!isIconAbove && leftIcon}
      <Lines $gap={gapSpacing * GAP_SIZE}>
        {isIconAbove && leftIcon}
        <TextBase
          copyID={title}
          textType="body2"
          numberOfLines={data.titleNumLines}
          isMasked={isTitleMasked}
        />
        {data.descriptionElement ?? (description && <Description copyID={description} />)}
        {(badge || data.isPrimary) && (
          <Marks>
            {data.isPrimary && <StatusMark badge="ZQR_PROFILE_DEFAULT" isVerified />}
            {badge && <StatusMark {...data} badge={badge} />}
          </Marks>
        )}
        {footer && (
          <Below>
            {footerIcon && <CustomIcon name={footerIcon} color={colors.IconsNew.IconSecondary} />}
            <Footer copyID={footer} textType="caption1" fontColor="TextSeconday" isMasked />
          </Below>
        )}
      </Lines>
      {children}
    </Pressed>
  );
}

interface DescriptionProps extends PropsWithChildren {
  copyID?: Copy;
  copyIDOptions?: CopyOptions;
  numberOfLines?: number;
}

/** What stands under a row's title. It may be a number or an address, so the session replay never sees it. */
export const Description = (props: DescriptionProps) => (
  <TextBase textType="callout1" fontColor="TextSeconday" isMasked {...props} />
);

/** The icon at the start of a row; they all take the same room and colour. */
export function RowIcon({ name }: { name: IconName }) {
  const { colors } = useTheme();
  return (
    <IconBox>
      <CustomIcon name={name} color={colors.IconsNew.IconPrimary} />
    </IconBox>
  );
}

const IconBox = styled.View`
  align-items: center;
  width: 24px;
`;

const Pressed = styled(Touchable)<{ $gap: number }>`
  flex-direction: row;
  align-items: center;
  gap: ${({ $gap }) => $gap}px;
  padding: ${2 * GAP_SIZE}px ${GAP_SIZE}px;
`;

const Lines = styled.View<{ $gap: number }>`
  flex: 1;
  gap: ${({ $gap }) => $gap}px;
`;

const Below = styled.View`
  flex-direction: row;
  align-items: center;
  gap: ${GAP_SIZE / 2}px;
  margin-top: 2px;
`;

const Marks = styled(Below)`
  flex-wrap: wrap;
`;

const Footer = styled(TextBase)`
  flex: 1;
`;
