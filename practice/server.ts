import { setTimeout as wait } from 'node:timers/promises';
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import { type Json, SUCCESS } from '@vorund/korvo-util';
import Fastify, { type FastifyRequest } from 'fastify';
import { findFile, type UploadedFile } from './areas/files';
import { currentApp } from './areas/platform';
import { orderNotice } from './chat/sampleNotices';
import { type Fault, orderFault, takeFault } from './faults';
import { gallery } from './gallery';
import { StreamedList } from './play';
import { Refusal } from './refusal';
import { SERVICES } from './services';
import { findSession } from './world/sessions';

const MEGABYTE = 1024 * 1024;

export function createServer() {
  const server = Fastify({ bodyLimit: 50 * MEGABYTE });
  server.register(cors);
  server.register(multipart, {
    attachFieldsToBody: 'keyValues',
    limits: { fileSize: 50 * MEGABYTE },
    async onFile(part) {
      const file: UploadedFile = { name: part.filename, type: part.mimetype, bytes: await part.toBuffer() };
      Object.assign(part, { value: file });
    },
  });
  server.setErrorHandler((error, request, reply) => {
    if (error instanceof Refusal) return { code: error.code, description: error.description, data: null };
    console.error(request.url, error);
    return reply.send(error);
  });

  server.post('/api/pm/platform/app/public/get', () => success(currentApp));

  server.post('/api/:service/*', async (request, reply) => {
    const { service, '*': path } = request.params as Record<string, string>;
    const operation = `/${path}`;
    const body = request.body ?? {};
    const fault = takeFault(operation, body);
    if (fault?.delay) await wait(fault.delay);
    if (fault?.status) return reply.code(fault.status).send();
    if (fault?.refuse) return { ...fault.refuse, data: null };
    const data = await handlerOf(service, operation)(body, addressOf(request));
    if (fault?.isLost) return reply.code(504).send();
    if (!(data instanceof StreamedList)) return success(data);
    return reply
      .type('application/stream+json')
      .header('KORVO-Data-Type', 'array')
      .send(data.records.map((record) => `${JSON.stringify({ data: record })}\r\n`).join(''));
  });

  server.get('/api/oss/file/:id/*', (request, reply) => {
    const { id } = request.params as Record<string, string>;
    const { sessionId } = request.query as Record<string, string>;
    if (!findSession(sessionId)) return reply.code(403).send();
    const file = findFile(id);
    if (!file) return reply.code(404).send();
    return reply.type(file.type).send(file.bytes);
  });

  server.register(gallery);

  server.post('/control', (request) => success(orderFault(request.body as Partial<Fault>)));
  server.post('/control/notice', (request) => success(orderNotice(request.body as Json)));

  return server;
}

const success = (data: unknown) => ({ code: SUCCESS, description: '成功', data: data ?? null });

/** "/myTime/punch" is the operation myTimePunch, "/platform/app/query" is platform_appQuery. */
const nameOf = (operation: string) => {
  const steps = operation.slice(1).split('/');
  const verb = steps.pop() ?? '';
  return steps.join('_') + verb.charAt(0).toUpperCase() + verb.slice(1);
};

function handlerOf(service: string, operation: string) {
  const handle = SERVICES[service]?.[nameOf(operation)];
  if (handle) return handle;
  console.warn(`not played: ${service} ${operation}`);
  throw new Refusal(`练习服务没有演这个操作：${operation}`, '9404');
}

/** The address at which the caller reaches this service. */
const addressOf = ({ protocol, host }: FastifyRequest) => `${protocol}://${host}`;
