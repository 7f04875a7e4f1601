import type { FlexStyle } from 'react-native';
import styled, { css } from 'styled-components/native';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import type { SectionItemData } from './useSectionItemController';
import { useSectionItemController } from './useSectionItemController';

interface SectionItemProps {
  data: SectionItemData;
  /** The list was opened from Home, not from the More menu. */
  isHomePreviousScreen?: boolean;
  testID?: string;
}

/** A row that opens a screen, a phone number, a web page or the support modal. */
export default function SectionItem({ data, isHomePreviousScreen, testID }: SectionItemProps) {
  const { handlePress } = useSectionItemController({ data, isHomePreviousScreen });
  const { title, description, descriptionElement, leftIcon, leftIconAlign, rightIcon } = data;

  return (
    <SectionItemPressable testID={testID} onPress={handlePress} $data={data}>
      <Content>
        {leftIcon && <LeftIconContainer $align={leftIconAlign}>{leftIcon}</LeftIconContainer>}
        <TextContent>
          {title && <TextBase copyID={title} textType="body2" numberOfLines={data.titleNumLines} />}
          {descriptionElement ??
            (description && (
              <DescriptionWrapper>
                <TextBase
                  copyID={description}
                  textType="body3"
                  fontColor="TextSeconday"
                  numberOfLines={data.descriptionNumLines}
                />
              </DescriptionWrapper>
            ))}
        </TextContent>
        {rightIcon && <RightIconContainer>{rightIcon}</RightIconContainer>}
      </Content>
      {data.lineBreak && <BorderBottomView />}
    </SectionItemPressable>
  );
}

const SectionItemPressable = styled(Touchable)<{ $data: SectionItemData }>`
  ${({ $data }) => $data.borderRadius !== undefined && css`border-radius: ${$data.borderRadius}px;`}
  ${({ theme, $data }) =>
    $data.customCard &&
    css`
      padding: 0 ${GAP_SIZE}px;
      background-color: ${theme.colors.Background.Background1};
    `}
  padding-bottom: ${({ $data }) => ($data.noWrap ? GAP_SIZE : 0)}px;
`;

const Content = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
`;

const LeftIconContainer = styled.View<{ $align?: FlexStyle['alignSelf'] }>`
  margin-top: 20px;
  padding-right: 18px;
  ${({ $align }) => $align && css`align-self: ${$align};`}
`;

const TextContent = styled.View`
  flex: 1;
  gap: 4px;
  margin-top: 20px;
  margin-right: 40px;
`;

const DescriptionWrapper = styled.View`
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const RightIconContainer = styled.View`
  margin-top: 20px;
  margin-right: 10px;
  padding-left: 16px;
`;

const BorderBottomView = styled.View`
  margin-top: 20px;
  border-bottom-width: 0.7px;
  border-bottom-color: ${({ theme }) => theme.colors.Elements.DividerNavBar};
`;
