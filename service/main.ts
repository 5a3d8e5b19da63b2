import { createService } from './createService';

async function main() {
  const service = await createService({ port: Number(process.env.PORT) || 9000 });
  console.log(`The service stands in at ${service.url}`);
}

void main();
