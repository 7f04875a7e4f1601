/*
 * Lays out a title row, optional spacing and a line, then the rows it is given and any further
 * content. The title row depends on `name` alone, while what follows is drawn without it too. The
 * caller counts the rows: the number beside the title and the link to the whole list both rely on
 * `sectionItemsCount`, not on the children.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import styled from 'styled-components/native';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import SpacerStyled from '@/design-system/components/buttons/SpacerStyled';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { getTextLabel } from '@/design-system/components/testing/testIds';
import { TextBase } from '@/design-system/components/text/TextBase';
import DividerGeneral from './DividerGeneral';

interface SectionProps {
  /** The title; without it there is no title row. */
  name?: Copy;
  nameOptions?: CopyOptions;
  /**
   * Puts the count behind the title in brackets, as "(3)"; an empty section shows "(0)".
   */
  showItemsCount?: boolean;
  /**
   * Taken as 0 when left out, which also hides the link, even with `nextViewLink` set.
   */
  sectionItemsCount?: number;
  /** Shows the link to the whole list, unless the section is empty. */
  nextViewLink?: boolean;
  nextViewCTA?: Copy;
  /** Stands behind the link's text. */
  nextViewIcon?: ReactNode;
  onPressChangeView?: () => void;
  /**
   * Adds a spacer between the title and the link, so it does nothing without a title.
   */
  sectionSpacerStyled?: boolean;
  /**
   * Adds a spacer above the content, with or without a title.
   */
  isContactScreen?: boolean;
  divider?: boolean;
  moreContent?: ReactNode;
  /**
   * Goes on the title row, so a section without `name` cannot be found by it.
   */
  testID?: string;
}

/** A group of rows under a title, with a link to all of them. */
export default function Section({
  name,
  nameOptions,
  showItemsCount = false,
  sectionItemsCount = 0,
  nextViewLink = false,
  nextViewCTA,
  nextViewIcon,
  onPressChangeView,
  sectionSpacerStyled = false,
  isContactScreen = false,
  divider = false,
  children,
  moreContent,
  testID,
}: PropsWithChildren<SectionProps>) {
  // A fragment, so the rows are laid out by the caller's container, and its gap or direction
  // applies to them directly.
  return (
    <>
      {name && (
        <SectionTitleContainer testID={testID} accessibilityLabel={getTextLabel(testID)}>
          <SectionNameContainer>
            <TextBase copyID={name} copyIDOptions={nameOptions} textType="title4" role="heading">
              {showItemsCount && `(${sectionItemsCount})`}
            </TextBase>
          </SectionNameContainer>
          {sectionSpacerStyled && <SpacerStyled spacing={3} />}
          {nextViewLink && sectionItemsCount > 0 && (
            <ContentOptions>
              <ChangeViewPressable onPress={onPressChangeView}>
                <TextBase copyID={nextViewCTA} textType="footnote" fontColor="CTATextLinks" />
                {nextViewIcon}
              </ChangeViewPressable>
            </ContentOptions>
          )}
        </SectionTitleContainer>
      )}
      {isContactScreen && <SpacerStyled spacing={2} />}
      {divider && <DividerGeneral />}
      {children}
      {moreContent}
    </>
  );
}

/**
 * Wraps, so a link that does not fit beside a long title moves to the line below.
 */
const SectionTitleContainer = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  column-gap: 16px;
  width: 100%;
`;

/**
 * React Native does not shrink views by default; without this a long title would run past the
 * row's edge instead of breaking.
 */
const SectionNameContainer = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  flex-shrink: 1;
`;

const ContentOptions = styled.View`
  align-items: flex-end;
`;

const ChangeViewPressable = styled(Touchable)`
  flex-direction: row;
  align-items: center;
  gap: 4px;
`;
