/*
 * Checks which text a person reads for a failed call: a fixed one for lost connections and gateway
 * pages, another for a refused grade, otherwise the error's own words or the fallback.
 */
import { expect, test } from 'vitest';
import { formatRpcError } from './rpc-error.ts';

const offline = 'Sem conexao com a internet. Verifique sua rede e tente novamente.';

// The constraint message alone is told as it is; only with "Série" in the details, matched without
// case or accent, does it become the advice about the grade. A blank message counts as none.
test.each([
  [{ message: 'TypeError: Failed to fetch', details: '', hint: null }, offline],
  [{ message: 'Load failed' }, offline],
  [{ message: '<html><head><title>502 Bad Gateway</title></head></html>' }, offline],
  [
    { message: 'new row violates check constraint', details: 'coluna Série' },
    'Seu cadastro ainda nao foi liberado corretamente para essa serie. Avise a escola para atualizar o sistema.',
  ],
  [{ message: 'new row violates check constraint' }, 'new row violates check constraint'],
  [{ message: 'Negado.', details: null, hint: 'Entre de novo.' }, 'Negado. Entre de novo.'],
  [{ message: ' ' }, 'Agora não.'],
  [null, 'Agora não.'],
])('%o is told as "%s"', (error, text) => {
  expect(formatRpcError(error, 'Agora não.')).toBe(text);
});

test('without a text of the step, the general one is told', () => {
  expect(formatRpcError(null)).toBe('Nao foi possivel concluir sua solicitacao. Tente novamente.');
});
