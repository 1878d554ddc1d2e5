import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { connect, createServer } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

async function freePort(): Promise<number> {
  const server = createServer().listen(0, '127.0.0.1');
  await once(server, 'listening');
  const { port } = server.address() as { port: number };
  server.close();
  return port;
}

const isAnswering = (port: number) =>
  new Promise((resolve) => {
    const socket = connect(port, '127.0.0.1', () => resolve(socket.end()));
    socket.on('error', () => resolve(false));
  });

const configuration = (directory: string, port: number) => `
  run_as_root = true
  data_path = "${directory}"
  certificates = "${directory}"
  pidfile = "${directory}/pid"
  log = { error = "*console" }
  modules_enabled = { "saslauth", "bosh" }
  modules_disabled = { "c2s", "s2s" }
  authentication = "internal_plain"
  consider_bosh_secure = true
  http_interfaces = { "127.0.0.1" }
  http_ports = { ${port} }
  https_ports = {}
  http_paths = { bosh = "/xmpp-httpbind" }
  VirtualHost "localhost"`;

/** A real chat server on this computer that knows some people, by their names. It can be stopped and started again. */
export async function chatServer(command: string, passwords: Record<string, string>) {
  const port = await freePort();
  const directory = mkdtempSync(join(tmpdir(), 'prosody-'));
  const config = join(directory, 'prosody.cfg.lua');
  writeFileSync(config, configuration(directory, port));
  const accounts = join(directory, 'localhost', 'accounts');
  mkdirSync(accounts, { recursive: true });
  for (const [name, password] of Object.entries(passwords)) {
    writeFileSync(join(accounts, `${name}.dat`), `return { password = "${password}" }`);
  }

  let server: ChildProcess;
  return {
    address: `http://localhost:${port}/xmpp-httpbind`,
    async start() {
      server = spawn(command, ['-F', '--config', config], { stdio: 'inherit' });
      while (!(await isAnswering(port))) await new Promise((resolve) => setTimeout(resolve, 50));
    },
    async stop() {
      server.kill();
      await once(server, 'exit');
    },
    remove() {
      server.kill('SIGKILL');
      rmSync(directory, { recursive: true });
    },
  };
}
