import { promisify } from 'node:util';
import { brotliCompress, constants, gzip } from 'node:zlib';

export type Encoding = 'br' | 'gzip';

const compressors = {
  br: (content: Uint8Array) =>
    promisify(brotliCompress)(content, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (content: Uint8Array) => promisify(gzip)(content),
};

export const encodingFor = (request: Request): Encoding | undefined =>
  (['br', 'gzip'] as const).find((encoding) => request.headers.get('Accept-Encoding')?.includes(encoding));

export const compress = async (content: Uint8Array, encoding: Encoding) =>
  Buffer.from(await compressors[encoding](content));

/** Compresses a JSON response, as a real server does. */
export async function compressJson(request: Request, response: Response): Promise<Response> {
  const encoding = encodingFor(request);
  const { headers, status } = response;
  const isJson = headers.get('Content-Type')?.startsWith('application/json');
  if (!encoding || !isJson || !response.body || headers.has('Content-Encoding')) return response;

  const body = await compress(new Uint8Array(await response.arrayBuffer()), encoding);
  const compressed = new Response(body, { status, headers });
  compressed.headers.set('Content-Encoding', encoding);
  compressed.headers.delete('Content-Length');
  return compressed;
}
