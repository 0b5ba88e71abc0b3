// What a person reads when a call to the backend failed on the way.
import { foldText } from '../school/wording.ts';

export interface RpcError {
  message?: string | null;
  details?: string | null;
  hint?: string | null;
}

const general = 'Nao foi possivel concluir sua solicitacao. Tente novamente.';
const offline = /failed to fetch|fetch failed|network request failed|load failed/;

export function formatRpcError(error: RpcError | null, fallback = general): string {
  const raw = [error?.message, error?.details, error?.hint].filter(Boolean).join(' ').trim();
  const plain = foldText(raw);
  // Markup is the error page of a gateway on the way: the school was not reached.
  if (offline.test(plain) || /<[a-z!][^>]*>/.test(plain)) {
    return 'Sem conexao com a internet. Verifique sua rede e tente novamente.';
  }
  if (/check constraint|violates check/.test(plain) && plain.includes('serie')) {
    return 'Seu cadastro ainda nao foi liberado corretamente para essa serie. Avise a escola para atualizar o sistema.';
  }
  return raw || fallback;
}
