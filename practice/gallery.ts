import { readFile } from 'node:fs/promises';
import type { FastifyInstance } from 'fastify';
import { keepFile, type UploadedFile } from './areas/files';
import { textElement } from './chat/xml';
import { findSession } from './world/sessions';

const PICTURES: Record<string, string> = {
  'icon.png': 'assets/icon.png',
  'screens.png': 'docs/screens.png',
};

/** What the gallery's examples need beside the services: pictures, files to open, and the media service. */
export async function gallery(server: FastifyInstance) {
  server.get('/samples/:name', async (request, reply) => {
    const { name } = request.params as { name: string };
    return PICTURES[name]
      ? reply.type('image/png').send(await readFile(PICTURES[name]))
      : reply.code(404).send();
  });

  server.get('/api/oss/file/down/:name', (request, reply) => {
    const { sessionId } = request.query as Record<string, string>;
    if (!findSession(sessionId)) return reply.code(403).send();
    const { name } = request.params as { name: string };
    return reply.type('application/octet-stream').send(`练习文件：${name}`);
  });

  server.post('/feldarMedia/uploadFiles.htm', (request, reply) => {
    const { file } = request.body as { file: UploadedFile };
    const stored = { path: `/media/${keepFile(file)}`, srcName: file.name, size: file.bytes.length };
    const members = Object.entries(stored).map(([name, value]) => textElement(name, String(value)));
    return reply.type('text/xml').send(`<fileList><file>${members.join('')}</file></fileList>`);
  });
}
