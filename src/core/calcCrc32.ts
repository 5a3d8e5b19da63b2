/** The checksum by which the service recognises a file that it already stores. */
export async function calcCrc32(data: Blob): Promise<number> {
  const table = getTable();
  let crc = 0xffffffff;
  for (const byte of await readBytes(data)) crc = table[(crc ^ byte) & 0xff]! ^ (crc >>> 8);
  return (crc ^ 0xffffffff) >>> 0;
}

/** The phone's blobs have no `arrayBuffer` of their own. */
function readBytes(data: Blob): Promise<Uint8Array> {
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(new Uint8Array(reader.result as ArrayBuffer));
    reader.onerror = () => reject(reader.error ?? new Error('Unable to read the file'));
    reader.readAsArrayBuffer(data);
  });
}

let storedTable: Uint32Array | undefined;

function getTable(): Uint32Array {
  storedTable ??= Uint32Array.from({ length: 256 }, (_, byte) => {
    let entry = byte;
    for (let bit = 0; bit < 8; bit += 1) entry = entry & 1 ? (entry >>> 1) ^ 0xedb88320 : entry >>> 1;
    return entry;
  });
  return storedTable;
}
