import { generateKeyPairSync, sign } from 'node:crypto';

/** A part as certificates write it: its kind, its length, and what it holds. */
function part(kind: number, ...contents: Uint8Array[]): Uint8Array {
  const content = Buffer.concat(contents);
  // Lengths from 128 on have a byte in front that tells how many follow.
  const length = content.length < 128 ? [content.length] : [0x81, content.length];
  return Buffer.concat([Buffer.from([kind, ...length]), content]);
}

const list = (...parts: Uint8Array[]) => part(0x30, ...parts);
const number = (value: number) => part(0x02, Buffer.from([value]));
const date = (text: string) => part(0x17, Buffer.from(text));

/** Signed by nobody but itself and made anew for each run: browsers speak HTTP/2 with secured servers alone. */
export function makeCertificate() {
  const { privateKey, publicKey } = generateKeyPairSync('ec', { namedCurve: 'P-256' });
  const ecdsaWithSha256 = list(part(0x06, Buffer.from('2a8648ce3d040302', 'hex')));
  const nobody = list();
  const content = list(
    part(0xa0, number(2)),
    number(1),
    ecdsaWithSha256,
    nobody,
    list(date('200101000000Z'), date('491231000000Z')),
    nobody,
    publicKey.export({ type: 'spki', format: 'der' }),
  );
  const signature = part(0x03, Buffer.from([0]), sign('sha256', content, privateKey));
  const certificate = Buffer.from(list(content, ecdsaWithSha256, signature)).toString('base64');
  return {
    key: privateKey.export({ type: 'pkcs8', format: 'pem' }),
    cert: `-----BEGIN CERTIFICATE-----\n${certificate}\n-----END CERTIFICATE-----`,
  };
}
