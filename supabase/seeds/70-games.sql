-- The sample school's two accounts have climbed. It may run again: it only adds what is missing.
insert into public.game_scores (user_id, game_id, score)
select id, 'brasmoria', score
from (values
  ('22222222-2222-4222-8222-222222222222'::uuid, 2340),
  ('11111111-1111-4111-8111-111111111111'::uuid, 815)
) as best (id, score)
join public.profiles using (id)
on conflict do nothing;
