import styled from 'styled-components/native';
import type { CopyId } from '@/core/copy/dictionary';
import { useTranslate } from '@/core/copy/translate';
import { useLanguageCode } from '@/core/copy/useLanguageCode';
import { Alert } from '@/design-system/components/alerts/Alert';
import { Touchable } from '@/design-system/components/buttons/Touchable';
import { asWideAs, useLeastWidth } from '@/design-system/components/layout/beside';
import { GAP_SIZE } from '@/design-system/components/layout/grid';
import { TextBase } from '@/design-system/components/text/TextBase';
import { cardGround } from '@/design-system/theme/cardGround';
import type { TypesDocuments } from '@/reservation/passenger-header/typesDocuments';
import { missingCopyId } from '../models/missingDocs';
import type { DocumentRow } from './documentRows';
import { previewOf } from './documentRows';
import { useTravelDocumentsController } from './useTravelDocumentsController';

interface TravelDocumentsProps {
  passengerNameNumber: string;
  /** Opens a form; without it the rows only tell. */
  handleNavigation?: (doc: TypesDocuments) => void;
}

/** The documents that the leg asks of a passenger: what is on file, what is missing, and the way to each form. */
export function TravelDocuments({ handleNavigation, passengerNameNumber }: TravelDocumentsProps) {
  const { passportNotes, ssrCodes } = useTravelDocumentsController(passengerNameNumber);
  const rows = ssrCodes.filter(({ data, missing }) => handleNavigation || data || missing.length > 0);
  if (rows.length === 0) return null;
  return (
    <Card>
      {rows.map((row, index) => (
        <Entry key={row.doc} $isFirst={index === 0}>
          <Row row={row} onPress={handleNavigation && (() => handleNavigation(row.doc))} />
          {row.doc === 'PASSPORT' && passportNotes.map((note) => <Alert key={note.copyID} {...note} />)}
        </Entry>
      ))}
    </Card>
  );
}

function Row({ onPress, row }: { onPress?: () => void; row: DocumentRow }) {
  const { data, missing, title } = row;
  const [code] = missing;
  const noteOf = row.doc === 'VISA_OR_RSDN' ? () => EITHER_MISSING : missingCopyId;
  const note = code ? noteOf(code) : undefined;
  const least = Math.max(useLeastWidth('body2', title), ICON_ROOM + useLeastWidth('callout1', note));
  const words = (
    <Words style={onPress && asWideAs(least)}>
      <TextBase copyID={title} textType="body2" />
      {data && <TravelDocumentPreview {...row} />}
      {note && <Alert alertType="alert" copyID={note} textType="callout1" />}
      {!data && !code && <TextBase copyID="CKI_DOCUMENTS_OPTIONAL" fontColor="TextSeconday" />}
    </Words>
  );
  if (!onPress) return words;
  return (
    <Pressed onPress={onPress}>
      {words}
      <TextBase
        copyID={data ? 'CKI_CHECKINHUB_EDIT' : 'CKI_CHECKINHUB_ADD'}
        textType="footnote"
        fontColor="TextLinks"
      />
    </Pressed>
  );
}

export const AlertMissingField = ({ code }: { code: string }) => (
  <Alert alertType="alert" copyID={missingCopyId(code)} textType="callout1" />
);

function TravelDocumentPreview(row: DocumentRow) {
  const line = previewOf(row, useTranslate(), useLanguageCode());
  return line === '' ? null : (
    <TextBase fontColor="TextSeconday" isMasked>
      {line}
    </TextBase>
  );
}

const EITHER_MISSING: CopyId = 'CKI_DOCUMENTS_EITHER_MISSING';

/** The sign before a note, and the gap behind it. */
const ICON_ROOM = 24;

const Card = styled.View`
  padding: 0 ${2 * GAP_SIZE}px;
  ${cardGround}
`;

const Entry = styled.View<{ $isFirst: boolean }>`
  gap: ${GAP_SIZE}px;
  padding: 14px 0;
  border-top-width: ${({ $isFirst }) => ($isFirst ? 0 : 1)}px;
  border-top-color: ${({ theme }) => theme.colors.Elements.DivideInPage};
`;

const Pressed = styled(Touchable)`
  flex-flow: row wrap;
  align-items: center;
  justify-content: flex-end;
  column-gap: ${2 * GAP_SIZE}px;
`;

const Words = styled.View`
  gap: 2px;
`;
