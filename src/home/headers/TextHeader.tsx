import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import type { Copy, CopyOptions } from '@/core/copy/translate';
import { asIs } from '@/core/copy/translate';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';

export interface TextHeaderProps {
  header: Copy;
  copyIDOptions?: CopyOptions;
  /** The greeting, which the name is added to. */
  subheader: CopyId;
  name?: string;
  originDestination?: string;
}

/** What Home says first: a greeting, the news, and the route that they are about. */
export const TextHeader = ({
  copyIDOptions,
  header,
  name,
  originDestination = '',
  subheader,
}: TextHeaderProps) => (
  <Words>
    <TextBase
      copyID={subheader}
      copyIDOptions={{ name: name ? `, ${name}` : '' }}
      textType="callout1"
      isMasked={!!name}
    />
    <TextBase copyID={header} copyIDOptions={copyIDOptions} textType="largeTitle3" role="heading" />
    {originDestination !== '' && <TextBase copyID={asIs(originDestination)} textType="callout1" />}
  </Words>
);

const Words = styled.View`
  gap: ${GAP_SIZE / 2}px;
`;
