/*
 * Takes in pictures and PDFs, keeps their bytes in the world under a random key, and answers with
 * an address that leads back to them. Base64 and form uploads both end in keepFile, which refuses
 * what it can't use before anything is kept. The two storage routes also enter the address in the
 * customer's profile through keepDocument; the two auth routes only give it back. The open route
 * at the end finds the bytes again by the key.
 */
import { randomUUID } from 'node:crypto';
import { type Area, type Call, Content, refuse } from '../api.ts';
import type { Customer, World } from '../world.ts';

interface StoredFile {
  content: Buffer;
  /** MIME type. */
  type: string;
}

const filesOf = (world: World) => world.keep('files', () => new Map<string, StoredFile>());

/** By the ending of their names. */
const types: Record<string, string> = {
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  bmp: 'image/bmp',
  gif: 'image/gif',
  webp: 'image/webp',
  heic: 'image/heic',
  pdf: 'application/pdf',
};

/** Keeps a picture or a PDF, and gives the address under which it can be had: nobody can guess it. */
export function keepFile(world: World, name: string, content: Buffer, { host }: Call['headers']): string {
  // “Scan.JPG” gives jpg and so image/jpeg. A name without a dot counts as its own ending.
  const type = types[name.split('.').pop()?.toLowerCase() ?? ''];
  if (!type || content.length === 0) throw refuse(-9000, 'Please choose a picture or a PDF file.');
  const key = randomUUID();
  filesOf(world).set(key, { content, type });
  // Encoding keeps a slash or a question mark in the name from changing the path. The name plays
  // no part when the file is looked up.
  return `http://${host}/outside/files/${key}/${encodeURIComponent(name)}`;
}

export interface IdentityDocument {
  DocumentType: string;
  URL: string;
}

const documentTypes = [
  'driver_license_front',
  'driver_license_back',
  'passport',
  'government_id_front',
  'government_id_back',
  'selfie',
  'proof_of_address',
];

/** What proves who somebody is. A new picture takes the place of the one before. */
export function keepDocument(customer: Customer, DocumentType: string, URL: string) {
  // An unknown type leaves the profile as it was, without an error. The upload routes have kept
  // the file by then and still answer normally.
  if (!documentTypes.includes(DocumentType)) return;
  const others = ((customer.profile.Documents ?? []) as IdentityDocument[]).filter(
    (one) => one.DocumentType !== DocumentType,
  );
  customer.profile.Documents = [...others, { DocumentType, URL }];
}

/** The parts of a form with files. */
export async function formOf({ body, headers }: Pick<Call, 'body' | 'headers'>): Promise<Map<string, File | string>> {
  // The content type carries the boundary between the parts, without which a multipart body can't
  // be split.
  const form = await new Response(body, { headers: { 'content-type': headers['content-type'] ?? '' } }).formData();
  return form as unknown as Map<string, File | string>;
}

/** Pictures and documents that customers hand in. */
export const storage: Area = (api, world) => {
  api.post('api/storage/upload-base64', ({ customer, body, headers }) => {
    // Node skips characters that aren't Base64, so broken text can end up as an empty buffer,
    // which keepFile refuses.
    const content = Buffer.from(String(body.Base64Data ?? ''), 'base64');
    const address = keepFile(world, String(body.FileName ?? ''), content, headers);
    keepDocument(customer, body.Type, address);
    return { FileName: body.FileName, Type: body.Type, Size: content.length };
  });

  const keepForm = async (call: Call) => {
    const parts = await formOf(call);
    const file = parts.get('file');
    // A missing part gives null and a plain text field gives a string: neither is a File.
    if (!(file instanceof File)) throw refuse(-9000, 'invalid argument');
    return { address: keepFile(world, file.name, Buffer.from(await file.arrayBuffer()), call.headers), parts };
  };

  api.post('api/storage/upload', async (call) => {
    const { address, parts } = await keepForm(call);
    keepDocument(call.customer, String(parts.get('type')), address);
    return address;
  });

  // What goes into messages and posts.
  api.post('api/auth/upload-files-base64', ({ body, headers }) =>
    keepFile(world, String(body.FileName ?? ''), Buffer.from(String(body.Base64Data ?? ''), 'base64'), headers),
  );
  api.put('api/auth/upload-files', async (call) => ({ Url: (await keepForm(call)).address }));

  api.open.get('outside/files/:key/:name', ({ params }) => {
    const file = filesOf(world).get(params.key ?? '');
    if (!file) throw refuse(-1004, 'Not found', 404);
    return new Content(file.content, file.type);
  });
};
