import { service } from '@/core/requests/service';
import { aFile } from '@/core/validation/expected';

/** The bytes of a file such as a picture of the CMS, by its whole address. */
export const fetchFile = service<string, Uint8Array>({
  name: 'file',
  url: (address) => address,
  method: 'GET',
  isFileAnswer: true,
  expects: aFile,
  event: null,
});
