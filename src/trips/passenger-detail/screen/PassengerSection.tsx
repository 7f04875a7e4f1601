/*
 * Stacks a heading and any content with an even gap, giving the sections of the passenger screen
 * one look; the title is a copy key, not finished text.
 */
import type { PropsWithChildren } from 'react';
import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

/** A part of a passenger's screen under its title. */
export const PassengerSection = ({ children, title }: PropsWithChildren<{ title: CopyId }>) => (
  <Section>
    <TextBase copyID={title} textType="title3" role="heading" />
    {children}
  </Section>
);

const Section = styled.View`
  gap: ${2 * GAP_SIZE}px;
`;
