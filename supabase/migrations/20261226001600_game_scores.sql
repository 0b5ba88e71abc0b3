-- The best score of each account in each game.
create table public.game_scores (
  id uuid primary key default gen_random_uuid(),
  user_id uuid not null references public.profiles (id) on delete cascade,
  game_id text not null check (game_id ~ '^[a-z0-9-]{1,40}$'),
  score integer not null check (score > 0),
  unique (user_id, game_id)
);
create index game_scores_best on public.game_scores (game_id, score desc);

-- A visitor sees the scores, but not whose they are.
alter table public.game_scores enable row level security;
grant select (game_id, score) on public.game_scores to anon;
grant select on public.game_scores to authenticated;
create policy "everyone sees the scores" on public.game_scores for select using (true);

-- One statement: of two saves at the same time, the higher stays.
create function public.save_game_score(p_game_id text, p_score integer) returns void
language plpgsql security definer set search_path = ''
as $$
begin
  if not exists (select from public.profiles where id = auth.uid()) then
    raise insufficient_privilege using message = 'Só quem tem uma conta guarda pontos na escola.';
  end if;
  insert into public.game_scores as best (user_id, game_id, score)
  values (auth.uid(), p_game_id, p_score)
  on conflict (user_id, game_id) do update set score = excluded.score
  where excluded.score > best.score;
end;
$$;
grant execute on function public.save_game_score to authenticated;
